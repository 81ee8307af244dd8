import { useComputed, useSignal, useSignalEffect } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { useAnimation } from '@/toolkit/motion/animation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { RoundPicture } from '../shared/RoundPicture'
import { SectionTitle } from '../shared/SectionTitle'
import { UserTitle } from '../shared/UserTitle'
import { user } from '../shared/user'
import { Entry } from './Entry'
import { headerStyles, shrinkAt } from './headerStyles'
import { Resume } from './Resume'

/** The user's profile. Its header shrinks while the page is scrolled. */
export function Profile_Page() {
  useStatusBar('light', '--background')
  const offset = useSignal(0)
  const pulled = useSignal(0)
  const header = useRef<HTMLElement>(null)
  const maxScroll = useSignal(0)
  // Until the user first scrolls, the header has its full size. This animation then shrinks it quickly, but without a
  // jump, to the size that matches the scroll position.
  const firstShrink = useAnimation(150)
  useSignalEffect(() => {
    if (!(offset.value || pulled.value)) return
    const area = header.current?.closest('.scroll-y')
    maxScroll.value = area ? area.scrollHeight - area.clientHeight : 0
    if (firstShrink.phase.peek() === 'atStart') firstShrink.forward()
  })
  const styles = useComputed(() =>
    headerStyles(firstShrink.progress.value * shrinkAt(offset.value + pulled.value, maxScroll.value)),
  )
  const pageStyle = useComputed(() => styles.value.page)
  return (
    <main class="size-full pt-[calc(var(--top-inset)+10px)]">
      <ScrollArea offset={offset} pulled={pulled} class="h-full">
        <header ref={header} class="sticky top-0 z-1 h-150 px-column-20">
          <div class="absolute inset-0 bg-background" style={pageStyle} />
          <BackButton class="absolute z-1 -ms-12 -mt-2" />
          <div class="relative flex flex-col items-center">
            <div class="origin-top" style={useComputed(() => styles.value.photo)}>
              <RoundPicture name={user.picture} class="size-90" />
            </div>
            <div
              class="pointer-events-none mt-[7.5px] text-center"
              style={useComputed(() => styles.value.texts)}
            >
              <h1 class="text-20/26 font-bold">{user.fullName}</h1>
              <UserTitle />
            </div>
          </div>
          <span class="absolute top-10 end-(--edge) text-14 text-secondary/60">Edit</span>
        </header>
        {/*
         * The content moves up while the header shrinks. The negative margin removes the gap that this would leave at
         * the end of the page.
         */}
        <div class="-mb-26" style={pageStyle}>
          <Counters />
          <SectionTitle class="px-column-20 pt-40 pb-10 text-14">Experience</SectionTitle>
          <Entry
            picture="fiver.png"
            title="UX intern"
            organisation="Fiverr"
            location="San jose, US"
            period="Dec 20-Feb 21"
          />
          <SectionTitle class="px-column-20 pt-30 pb-10 text-14">Education</SectionTitle>
          <Entry
            picture="pcscience.png"
            title="Computer Science"
            organisation="Bachelor | Caltech"
            location="Pasadena"
            period="Dec 20-Feb 21"
          />
          <SectionTitle
            class="px-column-20 pt-30 pb-10 text-14"
            more="Make a resume"
            moreClass="text-primary/60"
          >
            Resume
          </SectionTitle>
          <Resume />
        </div>
      </ScrollArea>
    </main>
  )
}

const counters = [
  { count: 27, label: 'Appllied' }, // sic
  { count: 19, label: 'Reviewed' },
  { count: 14, label: 'Interview' },
]

const Counters = () => (
  <dl class="flex h-[10dvh] min-h-80 justify-between px-column-30 pt-[4dvh] text-center text-14">
    {counters.map(({ count, label }) => (
      <div key={label} class="flex flex-col-reverse justify-end gap-5">
        <dt class="text-secondary/60">{label}</dt>
        <dd class="font-bold">{count}</dd>
      </div>
    ))}
  </dl>
)
