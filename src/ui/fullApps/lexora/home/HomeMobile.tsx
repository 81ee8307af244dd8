import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { platform } from '@/toolkit/device/platform'
import SearchIcon from '~icons/ic/baseline-search'
import { CourseCard, CourseRow } from '../courses/cards'
import { AllCourseList, CategoryList, MyCourseList, SavedCourseList } from '../courses/courses'
import { CollapsingHeader } from '../shared/CollapsingHeader'
import { DisplayCourseImage } from '../shared/pictures'
import { TopBack } from '../shared/TopBack'

export function HomeMobile() {
  const offset = useSignal(0)
  return (
    <ScrollArea offset={offset} class="beside-header size-full">
      <CollapsingHeader offset={offset} bar={<LogoBar />} background={<TopBack />}>
        <Greeting />
      </CollapsingHeader>
      <Section title="Categories" class="mt-20">
        <DisplayCategories />
      </Section>
      <Section title="New Courses">
        <Strip>
          {MyCourseList.map((_, index) => (
            <CourseRow key={index} type="mycourse" index={index} class="w-300" />
          ))}
        </Strip>
      </Section>
      <Section title="Top Rated Course">
        <Strip>
          {AllCourseList.map((_, index) => (
            <CourseCard key={index} type="allcourse" index={index} class="h-200 w-160" />
          ))}
        </Strip>
      </Section>
      <Section title="Popular Course">
        <Strip>
          {SavedCourseList.map((_, index) => (
            <CourseCard key={index} type="savecourse" index={index} class="h-200 w-160" />
          ))}
        </Strip>
      </Section>
      <Section title="Top Course in Marketing">
        <div class="shelf gap-x-10 gap-y-12 px-10 pt-5">
          {AllCourseList.slice(0, 4).map((_, index) => (
            <CourseCard key={index} type="allcourse" index={index} class="aspect-[0.72]" />
          ))}
        </div>
      </Section>
      <div class="h-[calc(50px+var(--bar))]" />
    </ScrollArea>
  )
}

/** The bar with the logo. Only iOS needs a back button here, as it has no system back button. */
const LogoBar = () => (
  <div class="flex h-56 items-center gap-5 px-[max(18px,2vw)]">
    {platform() === 'ios' && <BackButton class="-ms-12 text-white" />}
    <img src="assets/images/fullApps/lexora/homelogo.svg" alt="Lexora" class="size-40" />
    <DisplayCourseImage name="user" class="ms-auto h-44 w-40 rounded-5" />
  </div>
)

const Greeting = () => (
  <div class="flex size-full flex-col justify-end gap-10 px-18 pb-14 sideways:justify-center sideways:pb-30">
    <h1 class="text-22/26 text-white">Hello Lexora.</h1>
    <p class="text-18/22 text-balance text-white">What would you like to learn today? Search below.</p>
    <Field
      hint="Search here..."
      type="search"
      class="card mt-4 h-43 ps-10"
      inputClass="text-14 text-black placeholder:font-bold placeholder:text-[#656f80]"
      trailing={
        <IconButton label="Search" class="text-primary">
          <SearchIcon />
        </IconButton>
      }
    />
  </div>
)

interface SectionProps {
  title: string
  children: ComponentChildren
  class?: string
}

const Section = ({ title, children, class: className = 'mt-15' }: SectionProps) => (
  <section class={className}>
    <div class="flex items-center justify-between px-10 pb-5 font-bold text-primary">
      <h2 class="text-18/24">{title}</h2>
      <button type="button" class="ink -my-10 h-44 rounded-5 px-5 text-12">
        View all
      </button>
    </div>
    {children}
  </section>
)

const DisplayCategories = () => (
  <ul class="flex flex-wrap gap-x-10 gap-y-8 px-10 pt-5">
    {CategoryList.slice(0, 10).map((title) => (
      <li key={title}>
        <button type="button" class="ink rounded-5 border border-on-surface p-8 text-14/14 text-on-surface">
          {title}
        </button>
      </li>
    ))}
  </ul>
)

const Strip = ({ children }: { children: ComponentChildren }) => (
  <div class="scroll-x flex gap-10 px-10">{children}</div>
)
