import CheckIcon from '~icons/ic/baseline-check'
import { ApplicationPage, CustomAppBar } from '../shared/CustomAppBar'
import type { Job } from '../shared/jobs'

interface Step {
  title: string
  subtitle: string
  state: 'ahead' | 'current' | 'complete'
}

/** Returns the steps of an application, newest first. */
const stepsAt = (companyName: string): readonly Step[] => [
  { title: 'Offer letter', subtitle: 'not yet', state: 'ahead' },
  { title: 'Team matching', subtitle: '16/07/22', state: 'ahead' },
  { title: 'Final HR interview', subtitle: '13/07/22', state: 'current' },
  { title: 'Techinal interview', subtitle: '09/07/22', state: 'complete' }, // sic
  { title: 'Screening interview', subtitle: '07/07/22', state: 'complete' },
  { title: `Reviewed by ${companyName} team`, subtitle: '01/07/22', state: 'complete' },
  { title: 'Application submitted', subtitle: '29/06/22', state: 'complete' },
]

export function TrackApplication({ job }: { job: Job }) {
  return (
    <ApplicationPage
      appBar={<CustomAppBar text="Applied Job Details" job={job} />}
      class="pb-[calc(var(--bottom-inset)+20px)]"
    >
      <ol class="px-column-24 pt-24">
        {stepsAt(job.companyName).map((step, index) => (
          <StepRow key={step.title} {...step} number={index + 1} />
        ))}
      </ol>
    </ApplicationPage>
  )
}

const StepRow = ({ title, subtitle, state, number }: Step & { number: number }) => (
  <li class="group flex gap-12 text-16">
    <div class="flex flex-col items-center">
      <span
        class={`flex size-24 items-center justify-center rounded-full text-12 ${state === 'ahead' ? 'bg-[#6b6c76]' : 'bg-primary'}`}
      >
        {state === 'complete' ? <CheckIcon class="text-18" /> : number}
      </span>
      <span class="my-8 w-1 grow bg-secondary/30 group-last:hidden" />
    </div>
    <div class="pb-28">
      <h2>{title}</h2>
      <p class="text-secondary/60">{subtitle}</p>
    </div>
  </li>
)
