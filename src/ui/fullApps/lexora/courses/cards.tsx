import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import StarIcon from '~icons/ic/baseline-star'
import { LessonsList } from '../lessons/lessons'
import { DisplayCourseImage, pictureFiles } from '../shared/pictures'
import { CourseDetailActivityMobile } from './CourseDetailActivityMobile'
import { type Course, type CourseType, courseLists } from './courses'

interface CourseProps {
  type: CourseType
  index: number
  /** Classes that set the card's size. */
  class: string
}

/** A card that shows a course, with its picture above the text. */
export function CourseCard({ type, index, class: className }: CourseProps) {
  const course = courseLists[type][index] as Course
  return (
    <Card {...{ type, index, course }} class={`flex flex-col pb-5 ${className}`}>
      <CardPicture name={course.images[1]} class="min-h-0 w-full grow" />
      <Title>{course.title}</Title>
      {type === 'allcourse' && (
        <span class="mt-5 block truncate px-10 text-10/13 text-on-surface">{course.instructor}</span>
      )}
      <PriceRow {...{ type, course }} />
    </Card>
  )
}

/** A card that shows a course, with its picture beside the text. */
export function CourseRow({ type, index, class: className }: CourseProps) {
  const course = courseLists[type][index] as Course
  return (
    <Card {...{ type, index, course }} class={`flex ${className}`}>
      <CardPicture name={course.images[1]} class="size-100 shrink-0" />
      <span class="flex min-w-0 grow flex-col justify-between">
        <Title>{course.title}</Title>
        <PriceRow {...{ type, course }} />
      </span>
    </Card>
  )
}

interface CardProps extends CourseProps {
  course: Course
  children: ComponentChildren
}

function Card({ type, index, course, class: className, children }: CardProps) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class={`ink card shrink-0 text-start ${className}`}
      data-preload={pictureFiles(...course.images.slice(0, 1), ...LessonsList.slice(0, 3))}
      onClick={() => navigation.push(() => <CourseDetailActivityMobile index={index} type={type} />)}
    >
      {children}
    </button>
  )
}

const CardPicture = ({ name, class: className }: { name?: string; class: string }) => (
  <span class={`relative block ${className}`}>
    {name && <DisplayCourseImage name={name} class="absolute size-full" />}
  </span>
)

const Title = ({ children }: { children: string }) => (
  <span class="mt-8 line-clamp-2 shrink-0 ps-10 pe-5 text-14/17 font-bold">{children}</span>
)

/** A course's price, followed by its former price or its rating. */
const PriceRow = ({ type, course }: { type: CourseType; course: Course }) => (
  <span class="flex shrink-0 items-center px-5">
    <span class="accent-gradient m-5 rounded-5 p-5 text-12/15 whitespace-nowrap text-white">
      $ {course.price}
    </span>
    {type === 'allcourse' ? (
      <s class="truncate text-12 text-on-surface">{course.oldPrice}</s>
    ) : (
      <span class="flex items-center gap-2 text-14 text-on-secondary">
        {course.rating}
        <StarIcon class="text-amber" />
      </span>
    )}
  </span>
)
