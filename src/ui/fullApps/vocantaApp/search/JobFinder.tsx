import { type Signal, useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { holds } from '@/toolkit/texts/holds'
import CloseIcon from '~icons/ic/baseline-close'
import FilterIcon from '~icons/ic/outline-settings-input-component'
import { Detail_page } from '../apply/Detail_page'
import { type Job, jobs } from '../shared/jobs'
import { RoundPicture } from '../shared/RoundPicture'
import { SectionTitle } from '../shared/SectionTitle'
import { FiltersPage } from './FiltersPage'

const location = 'London, UK'
const dribble = { companyName: 'Dribble', companyLogo: 'drible.jpg', location } // sic
const facebook = { companyName: 'Facebook', companyLogo: 'facebook.jpg', location }
const beats = { companyName: 'Beats', companyLogo: 'beats.png', location }

const results: readonly Job[] = [
  { ...dribble, title: 'UX Designer', salary: '160.00/year' },
  { ...facebook, title: 'UX Designer L3', salary: '180.00/year' },
  { ...dribble, title: 'UX Designer L2', salary: '200.00/year' },
  { ...beats, title: 'UX Designer', salary: '140.00/year' },
]
const popular: readonly Job[] = [
  { ...dribble, title: 'UX Designer', salary: '$80,000/y' },
  { ...dribble, title: 'UX Designer', salary: '$80,000/y' },
]

/** Until something is typed, it shows the first few of many designers. */
export function JobFinder() {
  const text = useSignal('')
  const typed = text.value.trim()
  const fits = (job: Job) => holds(`${job.title} ${job.companyName} ${job.location}`, typed)
  const found = typed ? [...jobs, ...results].filter(fits) : results
  return (
    <main class="scroll-y size-full pb-[calc(var(--bottom-inset)+20px)]">
      <Header text={text} count={typed ? found.length : 293} />
      <Grid jobs={found} logoClass="p-5" />
      <SectionTitle class="px-column-20 pt-[3dvh] text-16">Popular jobs</SectionTitle>
      <Grid jobs={popular} />
    </main>
  )
}

function Header({ text, count }: { text: Signal<string>; count: number }) {
  const navigation = useNavigation()
  return (
    <header class="flex h-[20dvh] min-h-130 flex-col bg-on-primary px-column-10 pt-[calc(var(--top-inset)+10px)]">
      <div class="flex h-34 items-center border-b border-secondary pb-7">
        <BackButton class="-m-12" />
        <div class="ms-20 grow">
          <Field
            value={text}
            hint="UX Designer"
            class="h-44"
            inputClass="text-16 placeholder:text-secondary"
          />
        </div>
        <button
          type="button"
          aria-label="Clear"
          class="ink -m-12 flex size-48 items-center justify-center rounded-full text-24"
          // The field keeps the focus, and with it the keyboard.
          onMouseDown={(event) => event.preventDefault()}
          onClick={() => {
            text.value = ''
          }}
        >
          <CloseIcon />
        </button>
      </div>
      <div class="mt-auto flex items-center justify-between pb-10 text-primary">
        <p class="text-16 font-bold">
          {count} {count === 1 ? 'Job' : 'Jobs'} Found
        </p>
        <IconButton label="Filters" class="-m-12" onTap={() => navigation.push(() => <FiltersPage />)}>
          <FilterIcon />
        </IconButton>
      </div>
    </header>
  )
}

function Grid({ jobs, logoClass = '' }: { jobs: readonly Job[]; logoClass?: string }) {
  const navigation = useNavigation()
  return (
    <div class="grid grid-cols-2 gap-20 px-column-20 pt-20">
      {jobs.map((job, index) => (
        <button
          key={index}
          type="button"
          class="ink flex aspect-square flat:aspect-3/2 flex-col items-center rounded-10 bg-on-primary text-center"
          onClick={() => navigation.push(() => <Detail_page job={job} />)}
        >
          <span class="flex h-[max(8dvh,56px)] shrink-0 items-center">
            <RoundPicture name={job.companyLogo} class={`size-[calc(var(--phone)*0.1)] ${logoClass}`} />
          </span>
          <span class="text-16 font-bold">{job.title}</span>
          <span class="mt-[0.3dvh] text-14 text-secondary/50">{job.companyName}</span>
          <span class="mt-[2dvh] text-14 font-bold text-secondary/80">{job.salary}</span>
        </button>
      ))}
    </div>
  )
}
