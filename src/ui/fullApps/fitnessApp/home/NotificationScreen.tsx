import type { ComponentType } from 'preact'
import TimeIcon from '~icons/ic/round-access-time'
import CheckIcon from '~icons/ic/round-check-box'
import AddIcon from '~icons/ic/sharp-add-box'
import { SlideIn, useEntrance } from '../shared/entrance'
import { Page, TitleRow } from '../shared/Page'

interface Notice {
  title: string
  text: string
  color: string
  icon: ComponentType
}

const newWorkout = {
  title: 'New Workout is Available!',
  text: 'Check Now and  Practice',
  color: '#42a5f5',
  icon: AddIcon,
}
const congratulation = { title: 'Congratulation!', text: "You've Been Execrising for 2Hours" } // sic
const earlier = { ...congratulation, color: '#e57373', icon: TimeIcon }

const days: readonly { name: string; notices: readonly Notice[] }[] = [
  { name: 'Today', notices: [{ ...congratulation, color: '#388e3c', icon: CheckIcon }, newWorkout] },
  { name: 'Yesterday', notices: [earlier, newWorkout] },
  { name: 'Yesterday', notices: [earlier, newWorkout] }, // sic
]

export function NotificationScreen() {
  const headingEntrance = { entrance: useEntrance(1000), x: 1 }
  const noticeEntrance = { entrance: useEntrance(800), x: 1 }
  return (
    <Page class="flex flex-col px-18">
      <TitleRow title="NotiFaction" class="text-25/33 font-bold" />
      <div class="scroll-y -mx-18 grow space-y-[3dvh] px-18 pt-[2dvh] pb-[calc(4dvh+var(--bottom-inset))]">
        {days.map(({ name, notices }, index) => (
          <section key={index} class="space-y-[3dvh]">
            <SlideIn {...headingEntrance}>
              <h2 class="text-22/29 font-bold">{name}</h2>
            </SlideIn>
            {notices.map(({ title, text, color, icon: Icon }) => (
              <SlideIn key={title} {...noticeEntrance} class="flex items-center gap-20">
                <span
                  class="flex size-[clamp(56px,9dvh,82px)] shrink-0 items-center justify-center rounded-full text-25 text-white"
                  style={`background:${color}`}
                >
                  <Icon />
                </span>
                <span class="min-w-0 space-y-5">
                  <b class="block text-15/20">{title}</b>
                  <span class="block text-13/18 whitespace-pre-wrap">{text}</span>
                </span>
              </SlideIn>
            ))}
          </section>
        ))}
      </div>
    </Page>
  )
}
