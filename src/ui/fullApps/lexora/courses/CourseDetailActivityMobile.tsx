import { useSignal } from '@preact/signals'
import { LongText } from '@/toolkit/controls/LongText'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Stars } from '@/toolkit/controls/RatingBar'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { isSideways } from '@/toolkit/device/screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import BackIcon from '~icons/ic/baseline-arrow-back'
import { GroupRow } from '../lessons/GroupRow'
import { LessonsList } from '../lessons/lessons'
import { PaymentMethodActivityMobile } from '../payment/PaymentMethodActivityMobile'
import { CollapsingHeader } from '../shared/CollapsingHeader'
import { Dots } from '../shared/Dots'
import { GradientButton } from '../shared/GradientButton'
import { DisplayCourseImage } from '../shared/pictures'
import { type Course, type CourseType, courseLists } from './courses'

export function CourseDetailActivityMobile({ index, type }: { index: number; type: CourseType }) {
  const navigation = useNavigation()
  const offset = useSignal(0)
  const course = courseLists[type][index] as Course
  return (
    <ScrollArea offset={offset} class="beside-header size-full bg-surface">
      <CollapsingHeader floats offset={offset} bar={<RoundBack />}>
        <Pictures of={course.images} />
      </CollapsingHeader>
      <div class="px-column-10 pb-[calc(10px+var(--bottom-inset))]">
        <Facts course={course} />
        <GradientButton onPress={() => navigation.push(() => <PaymentMethodActivityMobile />)}>
          BUY NOW
        </GradientButton>
        <Heading class="mt-15 mb-5">Courses Details</Heading>
        <LongText
          lines={5}
          below
          more="Read more"
          less="Read less"
          class="text-14/20"
          moreClass="self-end pt-5"
        >
          {course.description}
        </LongText>
        <Rule class="mt-15" />
        <Lessons />
        <Rule class="my-10" />
        <Heading>Course Reviews</Heading>
        <Rule class="my-10" />
        <Comments of={course.comments} />
      </div>
    </ScrollArea>
  )
}

function RoundBack() {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      aria-label="Back"
      class="ink m-8 flex size-40 items-center justify-center rounded-full bg-on-background/70 text-24 text-white"
      onClick={() => navigation.pop()}
    >
      <BackIcon class="rtl:-scale-x-100" />
    </button>
  )
}

/** The course's pictures. Wide screens show the illustration in each picture, and crop the title above it. */
function Pictures({ of: images }: { of: readonly string[] }) {
  const pager = usePager(images.length)
  return (
    <>
      <Pager pager={pager} class="h-[calc(100%-22px)] overflow-hidden" label="Pictures">
        {(page) => (
          <div class="relative size-full overflow-clip">
            {/*
              In landscape, a blurred copy fills any space above and below the picture. If the picture were taller, the
              title in it would be cropped.
            */}
            {isSideways() && (
              <DisplayCourseImage
                name={images[page] as string}
                class="absolute! inset-0 scale-150 object-left blur-[40px]"
              />
            )}
            <DisplayCourseImage
              name={images[page] as string}
              class="size-full object-[50%_18%] min-[600px]:object-[50%_74%] sideways:absolute! sideways:inset-0 sideways:my-auto sideways:max-h-[calc(1.15*var(--aside))] sideways:mask-y-from-92% sideways:object-center"
            />
          </div>
        )}
      </Pager>
      <div class="absolute inset-x-0 bottom-6 flex justify-center">
        <Dots count={images.length} current={pager.page.value} />
      </div>
    </>
  )
}

const Facts = ({ course }: { course: Course }) => (
  <>
    <div class="flex items-center justify-between pt-12">
      <p class="flex items-center gap-5 text-14 text-on-secondary">
        <Stars rating={Number(course.rating)} starClass="size-14" emptyClass="text-[#eee]" />
        {course.rating}
      </p>
      <span class="accent-gradient rounded-5 px-12 py-3 text-12 text-white">LIFESTYLE</span>
    </div>
    <h1 class="mt-8 text-22/28">{course.title}</h1>
    <p class="mt-4 text-14 text-on-surface">{course.instructor}</p>
    <p class="mt-2 mb-10 flex items-baseline gap-10">
      <span class="text-26/34 text-primary">{course.price}</span>
      <s class="text-18 text-on-surface">{course.oldPrice}</s>
    </p>
  </>
)

const Heading = ({ children, class: className = '' }: { children: string; class?: string }) => (
  <h2 class={`text-18/24 text-primary ${className}`}>{children}</h2>
)

const Rule = ({ class: className = '' }: { class?: string }) => (
  <hr class={`border-t border-black/12 ${className}`} />
)

const Lessons = () => (
  <ul class="space-y-10 py-10">
    {LessonsList.map((group) => (
      <GroupRow key={group.subject} group={group} class="p-5" />
    ))}
  </ul>
)

const Comments = ({ of: comments }: { of: Course['comments'] }) => (
  <ul>
    {comments.map(({ user, date, rating, text }) => (
      <li key={user} class="border-b border-black/12 px-5 py-10 last:border-0">
        <p class="flex items-start justify-between">
          <span class="text-18/22">{user}</span>
          <span class="text-14 text-primary">{date}</span>
        </p>
        <Stars rating={Number(rating)} class="my-5 text-amber" starClass="size-14" emptyClass="text-[#eee]" />
        <p class="text-14/20 text-on-secondary">{text}</p>
      </li>
    ))}
  </ul>
)
