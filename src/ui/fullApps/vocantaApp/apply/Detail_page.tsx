import { type Signal, useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import BookmarkIcon from '~icons/ic/outline-bookmark-border'
import { ShowUp } from '../shared/entrances'
import { type Job, jobTags } from '../shared/jobs'
import { RoundPicture } from '../shared/RoundPicture'
import { Detail_content } from './Detail_content'
import { description, requirements } from './texts'

const tabs = ['Description', 'Reqruiments', 'About', 'Reviews'] // sic
const REQUIREMENTS = 1

export function Detail_page({ job }: { job: Job }) {
  const navigation = useNavigation()
  const selectedIndex = useSignal(0)
  return (
    <main class="scroll-y size-full border-x-0 pb-[calc(var(--bottom-inset)+10px)] sideways:grid sideways:grid-cols-2 sideways:pb-0">
      <Header job={job} />
      <div class="safe-sides border-s-0">
        <Tabs selectedIndex={selectedIndex} />
        <ShowUp delay={600} class="px-column-15 pt-[calc(1dvh+15px)] pb-15">
          <p class="whitespace-pre-line text-secondary/60">
            {selectedIndex.value === REQUIREMENTS ? requirements : description}
          </p>
        </ShowUp>
        <ShowUp
          delay={700}
          class="px-column-20 pt-[6dvh] pb-20 sideways:sticky sideways:bottom-0 sideways:bg-background sideways:py-12"
        >
          <button
            type="button"
            class="ink h-60 w-full rounded-10 bg-primary text-center text-22 font-bold text-secondary/90"
            onClick={() => navigation.push(() => <Detail_content job={job} />)}
          >
            Apply Now
          </button>
        </ShowUp>
      </div>
    </main>
  )
}

/**
 * The header, which has a curved lower edge. A negative margin lets the content start in the space under the curve. On
 * a phone in landscape, the content is beside the header.
 */
const Header = ({ job }: { job: Job }) => (
  <header class="relative h-[60dvh] min-h-470 -mb-[11dvh] overflow-clip px-20 pt-60 sideways:sticky sideways:top-0 sideways:mb-0 sideways:h-dvh sideways:min-h-0 sideways:pt-[calc(var(--top-inset)+25px)]">
    <HeaderShape />
    <ShowUp delay={400} class="safe-sides relative border-e-0">
      <BackButton class="absolute -start-12 -top-12" />
      <BookmarkIcon class="absolute end-0 top-0 text-24" />
      <div class="flex flex-col items-center">
        <RoundPicture name={job.companyLogo} class="size-70" />
        <h1 class="mt-10 text-20 font-bold">{job.title}</h1>
        <p class="mt-5 text-16 text-secondary/60">{job.companyName}</p>
        <p class="flex h-50 items-center gap-20">
          {jobTags.map((tag) => (
            <span key={tag} class="w-70 rounded-30 bg-secondary/25 text-center text-14/25">
              {tag}
            </span>
          ))}
        </p>
        <p class="mt-10 flex gap-[min(80px,12vw)] text-16 font-bold">
          <span>${job.salary}</span>
          <span>{job.location}</span>
        </p>
      </div>
    </ShowUp>
  </header>
)

const HeaderShape = () => (
  <svg
    class="absolute inset-0 size-full text-primary sideways:h-[140%]"
    viewBox="0 0 100 100"
    preserveAspectRatio="none"
    aria-hidden="true"
  >
    <path fill="currentColor" d="M0 0Q-8 60 5 63C72 73 70 73 60 71Q130 88 100 10V0z" />
  </svg>
)

const Tabs = ({ selectedIndex }: { selectedIndex: Signal<number> }) => (
  <div class="scroll-x relative flex px-column-0">
    {tabs.map((tab, index) => (
      <ShowUp key={tab} delay={500} class="shrink-0">
        <button
          type="button"
          aria-pressed={index === selectedIndex.value}
          class="ink rounded-12 p-10 text-18 font-bold text-secondary/40 transition-colors aria-pressed:text-secondary/80"
          onClick={() => {
            selectedIndex.value = index
          }}
        >
          {tab}
        </button>
      </ShowUp>
    ))}
  </div>
)
