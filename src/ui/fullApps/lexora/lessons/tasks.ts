export interface Task {
  picture: string
  title: string
  subject: string
  date: string
  status: 'Pending' | 'Finished'
}

const task = (title: string, subject: string, status: Task['status'], sheet: string): Task => ({
  picture: sheet,
  title,
  subject,
  date: 'Mar 02, 2021',
  status,
})

export const TaskList: readonly Task[] = [
  task('Homework - 07', 'Economics', 'Pending', 'document'),
  task('Homework - 06', 'Business Studies', 'Pending', 'document'),
  task('Homework - 05', 'Accountancy', 'Finished', 'text'),
  task('Homework - 04', 'Economics - 1', 'Finished', 'document'),
  task('Homework - 03', 'Mathematicas', 'Finished', 'pdf'), // sic
  task('Homework - 02', 'English', 'Finished', 'pdf'),
  task('Homework - 07', 'Chemistry', 'Finished', 'pdf'), // sic
]
