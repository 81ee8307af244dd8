export interface Workout {
  name: string
  time: string
  level: string
  images: readonly string[]
  /** The picture for a card in portrait format. If left out, the card shows the first of `images`. */
  image?: string
  /** Whether the pose is on the floor. Cards then crop only the picture's top, so that no text covers the person. */
  isLow?: boolean
  isBookmark?: boolean
}

/** One exercise of a session. */
interface Videodata {
  name: string
  image: string
}

const intermediate = { level: 'Intermediat' } // sic
const beginner = { level: 'Beginner' }
const advanced = { level: 'advanced' }

export const workout: readonly Workout[] = [
  {
    name: 'Extended Side Angle',
    time: '15 min',
    ...intermediate,
    images: ['beginner_4.jpg', 'featured_2_wide.jpg', 'beginner_5.jpg'],
    image: 'featured_1.jpg',
  },
  {
    name: 'Warrior',
    time: '20 min',
    ...intermediate,
    images: ['featured_2_wide.jpg', 'beginner_4.jpg', 'beginner_5.jpg'],
    image: 'featured_2.jpg',
  },
  {
    name: 'Triangle Pose',
    time: '10 min',
    ...intermediate,
    images: ['beginner_5.jpg', 'beginner_4.jpg', 'featured_2_wide.jpg'],
    image: 'featured_3.jpg',
  },
  {
    name: 'Mountain Pose',
    time: '5 min',
    ...intermediate,
    images: ['beginner_2.jpg', 'beginner_5.jpg', 'featured_2_wide.jpg'],
    image: 'featured_4.jpg',
    isBookmark: true,
  },
]

const beginnerWorkout: readonly Workout[] = [
  {
    name: 'Downward Facing Dog',
    time: '8 min',
    ...beginner,
    images: ['beginner_1.jpg', 'beginner_2.jpg', 'beginner_3.jpg'],
  },
  {
    name: 'Mountain Pose',
    time: '15 min',
    ...beginner,
    images: ['beginner_2.jpg', 'beginner_1.jpg', 'beginner_3.jpg'],
  },
  {
    name: 'Warrior',
    time: '12 min',
    ...beginner,
    images: ['beginner_3.jpg', 'beginner_2.jpg', 'beginner_1.jpg'],
  },
  {
    name: 'Extended Side Angle',
    time: '10 min',
    ...beginner,
    images: ['beginner_4.jpg', 'beginner_3.jpg', 'beginner_2.jpg'],
    isBookmark: true,
  },
  {
    name: 'Triangle Pose ',
    time: '10 min',
    ...beginner,
    images: ['beginner_5.jpg', 'beginner_4.jpg', 'beginner_3.jpg'],
  },
  {
    name: 'Standing Forward Bend',
    time: '10 min',
    ...beginner,
    images: ['beginner_6.jpg', 'beginner_2.jpg', 'beginner_3.jpg'],
    isBookmark: true,
  },
]

const intermediateWorkout: readonly Workout[] = [
  {
    name: 'Mountain Pose',
    time: '20 min',
    ...intermediate,
    images: ['Intermediate_4.jpg', 'Intermediate_3.jpg', 'Intermediate_2.jpg'],
  },
  {
    name: 'Chair Pose',
    time: '10 min',
    ...intermediate,
    images: ['Intermediate_3.jpg', 'Intermediate_2.jpg', 'Intermediate_1.jpg', 'Intermediate_4.jpg'],
  },
  {
    name: 'Down Dog on a chair',
    time: '10 min',
    ...intermediate,
    images: ['Intermediate_2.jpg', 'Intermediate_1.jpg', 'Intermediate_3.jpg', 'Intermediate_4.jpg'],
  },
  {
    name: 'Downward-Facing Dog',
    time: '10 min',
    ...intermediate,
    images: ['Intermediate_1.jpg', 'Intermediate_2.jpg', 'Intermediate_3.jpg', 'Intermediate_4.jpg'],
    isBookmark: true,
  },
]

const advancedWorkout: readonly Workout[] = [
  {
    name: 'Triangle Pose',
    time: '15 min',
    ...advanced,
    images: ['Advanced_7.jpg', 'Advanced_6.jpg', 'Advanced_5.jpg'],
  },
  {
    name: 'Tree Pose',
    time: '20 min',
    ...advanced,
    images: ['Advanced_6.jpg', 'Advanced_5.jpg', 'Advanced_4.jpg'],
  },
  {
    name: 'Bridge Pose',
    time: '25 min',
    ...advanced,
    images: ['Advanced_5.jpg', 'Advanced_4.jpg', 'Advanced_3.jpg'],
  },
  {
    name: 'Bound Ankle Pose',
    time: '30 min',
    ...advanced,
    images: ['Advanced_4.jpg', 'Advanced_3.jpg', 'Advanced_2.jpg'],
    isBookmark: true,
  },
  {
    name: 'Seated Forward Fold',
    time: '5 min',
    ...advanced,
    images: ['Advanced_3.jpg', 'Advanced_2.jpg', 'Advanced_1.jpg'],
    isLow: true,
  },
  {
    name: 'Corpse Pose',
    time: '15 min',
    ...advanced,
    images: ['Advanced_2.jpg', 'Advanced_1.jpg', 'Advanced_8.jpg'],
    isLow: true,
  },
  {
    name: 'Four-Limbed Staff Pose',
    time: '3 min',
    ...advanced,
    images: ['Advanced_1.jpg', 'Advanced_5.jpg', 'Advanced_8.jpg'],
    isLow: true,
  },
]

/** 1 is beginner, 2 intermediate, 3 advanced. */
export type Level = 1 | 2 | 3
export const workoutsByLevel: Readonly<Record<Level, readonly Workout[]>> = {
  1: beginnerWorkout,
  2: intermediateWorkout,
  3: advancedWorkout,
}

const done = { time: '10 min', ...intermediate, isBookmark: true }

export const finishList: readonly Workout[] = [
  { name: 'Camel Pose', ...done, images: ['finish_1.jpg', 'finish_2.jpg', 'finish_3.jpg'] },
  { name: 'Side plank', ...done, images: ['finish_2.jpg', 'finish_1.jpg', 'finish_3.jpg'] },
  { name: 'Revolved Triangle Pose', ...done, images: ['finish_3.jpg', 'finish_2.jpg', 'finish_1.jpg'] },
  { name: ' Boat Pose', ...done, images: ['finish_4.jpg', 'finish_3.jpg', 'finish_2.jpg'] },
]

export const bookmarkList: readonly Workout[] = [
  { name: 'Camel Pose', ...done, images: ['finish_1.jpg', 'beginner_4.jpg', 'beginner_3.jpg'] },
]

export const workoutVideo: readonly Videodata[] = [
  { name: 'warrior 1', image: 'movement_1.jpg' },
  { name: 'slide Plank', image: 'movement_2.jpg' }, // sic
  { name: 'TWISTED POSE', image: 'movement_3.jpg' },
  { name: 'CRANE POSE', image: 'movement_4.jpg' },
  { name: 'SPLIT POSE', image: 'movement_5.jpg' },
  { name: 'SCORPION POSE', image: 'movement_6.jpg' },
]
