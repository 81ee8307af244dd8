interface Lesson {
  svg: string
  title: string
  text: string
  sub: string
}

export interface LessonGroup {
  picture: string
  subject: string
  date: string
  time: string
  count: string
  contents: readonly Lesson[]
}

const text =
  'The story is set in the days of the Franco-Prussian War (1870-1871), in which France was defeated by Prussia under Bismarck. The districts of Alsace and Lorraine had passed into Prussian hands. From then on their schools had to teach German, and the old teacher, who had been there for forty years, had to go away.'

const contents: readonly Lesson[] = [
  'The Last Lesson.',
  'Lost Spring.',
  'Deep Water.',
  'The Rattrap.',
  'Indigo.',
  'Poets And Pancakes.',
  'The Interview.',
].map((title, index) => ({
  svg: `assets/images/fullApps/lexora/${index ? 'deactive_lesson' : 'active_lesson'}.svg`,
  title,
  text,
  sub: 'Lorem ipsum dolor sit amet',
}))

const group = (file: string, subject: string, count: number): LessonGroup => ({
  picture: file,
  subject,
  date: 'Mar 02, 2021',
  time: '02:59pm',
  count: `${count} Lessons`,
  contents: contents.slice(0, count),
})

export const LessonsList: readonly LessonGroup[] = [
  group('les_eco', 'Economics - 2', 5),
  group('les_business', 'Business Studies', 7),
  group('les_acco', 'Accountancy', 2),
  group('les_eco2', 'Economics - 1', 6),
  group('les_math', 'Mathematicas', 7), // sic
  group('les_english', 'English', 2),
  group('les_chemi', 'Chemistry', 6),
]
