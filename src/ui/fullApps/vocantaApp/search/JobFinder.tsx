import { BackButton } from '@/toolkit/controls/BackButton'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import CloseIcon from '~icons/ic/baseline-close'
import FilterIcon from '~icons/ic/outline-settings-input-component'
import { RoundPicture } from '../shared/RoundPicture'
import { SectionTitle } from '../shared/SectionTitle'
import { FiltersPage } from './FiltersPage'

interface SearchResult {
  title: string
  salary: string
  logo: string
}

const results: readonly SearchResult[] = [
  { title: 'UX Designer', salary: '160.00/year', logo: 'drible.jpg' },
  { title: 'UX Designer L3', salary: '180.00/year', logo: 'facebook.jpg' },
  { title: 'UX Designer L2', salary: '200.00/year', logo: 'drible.jpg' },
  { title: 'UX Designer', salary: '140.00/year', logo: 'beats.png' },
]
const popular: readonly SearchResult[] = [
  { title: 'UX Designer', salary: '$80,000/y', logo: 'drible.jpg' },
  { title: 'UX Designer', salary: '$80,000/y', logo: 'drible.jpg' },
]

export function JobFinder() {
  return (
    <main class="scroll-y size-full pb-[calc(var(--bottom-inset)+20px)]">
      <Header />
      <Grid jobs={results} logoClass="p-5" />
      <SectionTitle class="px-column-20 pt-[3dvh] text-16">Popular jobs</SectionTitle>
      <Grid jobs={popular} />
    </main>
  )
}

function Header() {
  const navigation = useNavigation()
  return (
    <header class="flex h-[20dvh] min-h-130 flex-col bg-on-primary px-column-10 pt-[calc(var(--top-inset)+10px)]">
      <div class="flex h-34 items-center border-b border-secondary pb-7">
        <BackButton class="-m-12" />
        <div class="ms-20 grow">
          <Field hint="UX Designer" class="h-44" inputClass="text-16 placeholder:text-secondary" />
        </div>
        <CloseIcon class="text-24" />
      </div>
      <div class="mt-auto flex items-center justify-between pb-10 text-primary">
        <h1 class="text-16 font-bold">293 Jobs Found</h1>
        <IconButton label="Filters" class="-m-12" onTap={() => navigation.push(() => <FiltersPage />)}>
          <FilterIcon />
        </IconButton>
      </div>
    </header>
  )
}

const Grid = ({ jobs, logoClass = '' }: { jobs: readonly SearchResult[]; logoClass?: string }) => (
  <div class="grid grid-cols-2 gap-20 px-column-20 pt-20">
    {jobs.map(({ title, salary, logo }, index) => (
      <article
        key={index}
        class="flex aspect-square sideways:aspect-3/2 flex-col items-center rounded-10 bg-on-primary text-center"
      >
        <span class="flex h-[max(8dvh,56px)] shrink-0 items-center">
          <RoundPicture name={logo} class={`size-[calc(var(--phone)*0.1)] ${logoClass}`} />
        </span>
        <h3 class="text-16 font-bold">{title}</h3>
        <p class="mt-[0.3dvh] text-14 text-secondary/40">Dribble</p> {/* sic */}
        <p class="mt-[2dvh] text-14 font-bold text-secondary/80">{salary}</p>
      </article>
    ))}
  </div>
)
