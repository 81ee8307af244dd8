import { pictureFiles } from '../shared/pictures'

interface Comment {
  user: string
  date: string
  rating: string
  text: string
}

export interface Course {
  images: readonly string[]
  title: string
  instructor: string
  price: string
  oldPrice: string
  description: string
  rating: string
  comments: readonly Comment[]
}

const comments: readonly Comment[] = [
  {
    user: 'mira_reads',
    date: '20th Jun, 2020',
    rating: '5.0',
    text: 'The teachers are so friendly! I got stuck twice, wrote to them in the evenings and had a kind, clear answer by breakfast. I have never had such patient help with a course, and I will be back soon.',
  },
  {
    user: 'oskar.b',
    date: '15th Jun, 2020',
    rating: '5.0',
    text: 'Five stars for everything: the videos, the tasks, the tests and the notes. Thank you, Lexora, well done!',
  },
  {
    user: 'tilda88',
    date: '15th Jun, 2020',
    rating: '5.0',
    text: 'My first lesson would not start, so I asked for help. They went through every step with me, and ten minutes later I was learning. Great support, also for people who are new to all this.',
  },
  {
    user: 'jonne',
    date: '15th Jun, 2020',
    rating: '5.0',
    text: 'You People are the best in Lexora... excellent', // sic
  },
]

const description =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis, nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum.'

type OwnFields = Pick<Course, 'title' | 'instructor' | 'price' | 'oldPrice'>

/** Creates a course, whose four pictures are all the same. */
const course = (file: string, rating: string, own: OwnFields): Course => ({
  ...own,
  images: Array.from({ length: 4 }, () => file),
  description,
  rating,
  comments,
})

export const AllCourseList: readonly Course[] = [
  course('image_1', '5.0', {
    title: 'Become a Super Learner - Learn speed reading Boost Memory',
    instructor: 'Marla Quint,', // sic
    price: '799.00',
    oldPrice: '5999.00',
  }),
  course('image_2', '5.0', {
    title: 'Guitar for Beginners - Learn Guitar from Basic to Master',
    instructor: 'Dov Halloran,', // sic
    price: '799.00',
    oldPrice: '5999.00',
  }),
  course('image_3', '5.0', {
    title: 'Complete Blender Creator - Learn 3D Ch...', // sic
    instructor: 'Ines Okoro',
    price: '999.00',
    oldPrice: '7999.00',
  }),
  course('image_4', '5.0', {
    title: 'Complete Tessra & Finch App Dev Course',
    instructor: 'Pavel Strand',
    price: '499.00',
    oldPrice: '5000.00',
  }),
  course('image_5', '5.0', {
    title: 'Ultimate Web Develope Course for 2021', // sic
    instructor: 'Marla Quint',
    price: '799.00',
    oldPrice: '2599.00',
  }),
  course('image_6', '5.0', {
    title: 'Web Programming Masterclass',
    instructor: 'Pavel Strand',
    price: '1000.00',
    oldPrice: '2599.00',
  }),
  course('image_7', '5.0', {
    title: 'Digital Marketing Course 12 Courses in 1',
    instructor: 'Ines Okoro',
    price: '999.00',
    oldPrice: '7999.00',
  }),
  course('image_8', '5.0', {
    title: 'Social Media Marketing Masterclass',
    instructor: 'Dov Halloran',
    price: '499.00',
    oldPrice: '5000.00',
  }),
  course('image_9', '5.0', {
    title: 'Advanced Social Media Certification Training Course',
    instructor: 'Marla Quint',
    price: '499.00',
    oldPrice: '5000.00',
  }),
  course('image_10', '5.0', {
    title: 'Introduction into Facebook Marketing & Facebook Advertising',
    instructor: 'Ines Okoro',
    price: '999.00',
    oldPrice: '7999.00',
  }),
]

export const MyCourseList: readonly Course[] = [
  course('course_1', '4.7', {
    title: 'Design with adobe illustrator cc 2021 - MasterClass',
    instructor: 'Ines Okoro',
    price: '899.00',
    oldPrice: '8999.00',
  }),
  course('course_2', '4.7', {
    title: 'Learn Autodesk Maya 2021 with Experts',
    instructor: 'Pavel Strand',
    price: '899.00',
    oldPrice: '999.00',
  }),
  course('course_3', '4.7', {
    title: 'Autodesk Revit - beginner to an intermediate level',
    instructor: 'Dov Halloran',
    price: '395.00',
    oldPrice: '999.00',
  }),
  course('course_4', '4.7', {
    title: 'Learn Adobe XD 2021 with Experts Masterclass',
    instructor: 'Marla Quint',
    price: '659.00',
    oldPrice: '6999.00',
  }),
  course('course_5', '4.7', {
    title: 'Learn Adobe InCopy 2021 with Experts Masterclass',
    instructor: 'Ines Okoro',
    price: '659.00',
    oldPrice: '6999.00',
  }),
]

const saved = (file: string, program: string, instructor: string) =>
  course(file, '4.7', {
    title: `Adobe ${program} cc 2021 - MasterClass`,
    instructor,
    price: '999.00',
    oldPrice: '7999.00',
  })

export const SavedCourseList: readonly Course[] = [
  saved('course_6', 'XD', 'Marla Quint'),
  saved('course_7', 'Flash', 'Pavel Strand'),
  saved('course_8', 'Illustrator', 'Ines Okoro'),
  saved('course_9', 'InDesign', 'Dov Halloran'),
  saved('course_10', 'Animate', 'Pavel Strand'),
]

/** All courses. Each is identified by the key of its list and its index in that list. */
export const courseLists = {
  allcourse: AllCourseList,
  mycourse: MyCourseList,
  savecourse: SavedCourseList,
}
export type CourseType = keyof typeof courseLists

/** Value of `data-preload` that preloads the first pictures on the home page. */
export const homePictures = pictureFiles(
  'user',
  ...[...MyCourseList.slice(0, 2), ...AllCourseList.slice(0, 3)].flatMap(({ images }) => images.slice(0, 1)),
)

export const CategoryList = [
  'Design',
  'Development',
  'IT & Software',
  'Business',
  'Marketing',
  'Music',
  'Lifestyle',
] as const
