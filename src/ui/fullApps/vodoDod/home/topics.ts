import { mint, pink, teal } from '../shared/colors'

export interface Topic {
  title: string
  imageFile: string
  questionCount: string
  faceColor: string
  edgeColor: string
  /** Icon in the "Most Played Quiz" row of the home page. It is unrelated to the topic and only shares its colour. */
  icon: string
}

export const topics: readonly Topic[] = [
  {
    title: 'Chemistry',
    imageFile: 'chemistry.jpg',
    questionCount: 'Question :- 250',
    ...teal,
    icon: 'tv.svg',
  },
  { title: 'Maths', imageFile: 'maths.jpg', questionCount: 'Question :- 180', ...mint, icon: 'camera.svg' },
  {
    title: 'Science',
    imageFile: 'science.jpg',
    questionCount: 'Question :- 100',
    ...pink,
    icon: 'phone.svg',
  },
]
