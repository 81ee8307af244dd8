import { TabbedPages } from '../shared/TabbedPages'
import { CourseCard, CourseRow } from './cards'
import { AllCourseList, type CourseType, courseLists } from './courses'

export function CourseMobile({ onBack }: { onBack: () => void }) {
  return (
    <TabbedPages tabs={['ALL', 'MY COURSES', 'SAVED']} onBack={onBack}>
      {(page) => [<AllCourse />, <Rows type="mycourse" />, <Rows type="savecourse" />][page]}
    </TabbedPages>
  )
}

const AllCourse = () => (
  <div class="shelf gap-x-10 gap-y-12 px-10 pt-10 pb-[calc(22px+var(--bar))]">
    {AllCourseList.map((_, index) => (
      <CourseCard key={index} type="allcourse" index={index} class="aspect-[0.84]" />
    ))}
  </div>
)

const Rows = ({ type }: { type: CourseType }) => (
  <div class="space-y-12 px-column-10 pt-10 pb-[calc(22px+var(--bar))]">
    {courseLists[type].map((_, index) => (
      <CourseRow key={index} type={type} index={index} class="w-full" />
    ))}
  </div>
)
