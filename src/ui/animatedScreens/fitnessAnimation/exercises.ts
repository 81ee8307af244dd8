export interface Exercise {
  title: string
  subTitle: string
  time: string
  level: string
  /** The number of entries in the list that is shown when the exercise is opened. */
  numberOfExercise: number
  imageUrl: string
}

const folder = 'assets/images/animatedScreens/fitnessAnimation'

export const dailyExercise: Exercise = {
  title: 'Cardio',
  subTitle: 'Daily Sessions',
  time: '30 Mins',
  level: '4',
  numberOfExercise: 5,
  imageUrl: `${folder}/dailyLesson.jpg`,
}

export const dayExerciseList: readonly Exercise[] = [
  {
    title: 'Monday',
    subTitle: 'Cardio with weight',
    time: '20 Min',
    level: '5',
    numberOfExercise: 4,
    imageUrl: `${folder}/gym-2.jpg`,
  },
  {
    title: 'Tuesday',
    subTitle: 'Cardio with weight',
    time: '25 Min',
    level: '5',
    numberOfExercise: 4,
    imageUrl: `${folder}/gym-3.jpg`,
  },
  {
    title: 'Wednesday',
    subTitle: 'Legs',
    time: '10 Min',
    level: '5',
    numberOfExercise: 3,
    imageUrl: `${folder}/gym-2.jpg`,
  },
]
