export interface Subject {
  title: string
  points: string
  imageFile: string
  description: string
}

const maths: Subject = {
  title: 'Mathematics',
  points: '5',
  imageFile: 'maths.jpg',
  description:
    'The questions are based from different topics. Care has been taken to solve the questions in such a way that students can understand each and every step',
}
const chemistry: Subject = {
  title: 'Chemistry',
  points: '10',
  imageFile: 'chemistry.jpg',
  description:
    'The science of chemistry is the study of matter’s characteristics and behaviour answers to your toughest chemistry homework questions with detailed step by step explanations',
}
const science: Subject = {
  title: 'Science',
  points: '6',
  imageFile: 'science.jpg',
  description:
    'A good scientific question should be objective and testable. It may be a verification question, theory question, or experimental question',
}

/** Every subject is intentionally listed twice. */
export const subjects: readonly Subject[] = [maths, chemistry, science, maths, chemistry, science]
