import { useNavigation } from '@/toolkit/pages/navigation'
import SearchIcon from '~icons/ic/baseline-search'
import BookmarkIcon from '~icons/ic/outline-bookmark-border'
import FilterIcon from '~icons/ic/outline-settings-input-composite'
import { Detail_page } from '../apply/Detail_page'
import { FiltersPage } from '../search/FiltersPage'
import { ShowUp } from '../shared/entrances'
import { type Job, jobs, jobTags } from '../shared/jobs'
import { getImagePath, RoundPicture } from '../shared/RoundPicture'
import { SectionTitle } from '../shared/SectionTitle'
import { user } from '../shared/user'

export function HomeContent({ onAvatar }: { onAvatar?: () => void }) {
  return (
    <main class="scroll-y size-full pt-(--top-inset) pb-10">
      <Greeting onAvatar={onAvatar} />
      <SearchRow />
      <Title>Featured Jobs</Title>
      <ShowUp delay={900} class="scroll-x flex gap-10 px-10">
        {jobs.map((job) => (
          <FeaturedJob key={job.title} job={job} />
        ))}
      </ShowUp>
      <Title>Recommended Jobs</Title>
      <ShowUp delay={1200} class="scroll-x flex gap-20 px-10">
        {jobs.map((job) => (
          <RecommendedJob key={job.title} {...job} />
        ))}
      </ShowUp>
      <Title>Popular Jobs</Title>
      <div class="space-y-10 px-10">
        {jobs.map((job) => (
          <PopularJob key={job.title} {...job} />
        ))}
      </div>
    </main>
  )
}

const Title = ({ children }: { children: string }) => (
  <SectionTitle class="px-10 pt-30 pb-15 text-18 sideways:pt-15" moreClass="text-16 text-on-secondary">
    {children}
  </SectionTitle>
)

const Greeting = ({ onAvatar }: { onAvatar?: () => void }) => (
  <header class="flex items-center justify-between px-10 pt-30 pb-40 sideways:py-10">
    <ShowUp delay={300}>
      <p class="text-16 text-on-secondary">Welcome Back!</p>
      <h1 class="text-30/38 font-bold">
        {user.fullName}{' '}
        <img src="assets/images/emoji/waving-hand.webp" alt="👋" class="inline size-[1.1em]" />
      </h1>
    </ShowUp>
    <ShowUp delay={300}>
      <button type="button" aria-label="Menu" class="dims relative block" onClick={onAvatar}>
        <img src={getImagePath(user.picture)} alt="" class="size-50 rounded-10 bg-[#ffbd53] object-cover" />
        <span class="absolute -end-2 -top-2 size-13 rounded-full bg-black p-3">
          <span class="block size-full rounded-full bg-error" />
        </span>
      </button>
    </ShowUp>
  </header>
)

function SearchRow() {
  const navigation = useNavigation()
  return (
    <ShowUp delay={600} class="flex justify-between gap-10 px-10">
      <p class="flex h-50 w-[70vw] grow items-center justify-center gap-15 rounded-10 bg-on-primary text-16 text-on-secondary">
        <SearchIcon class="text-24" />
        Search a job or position
      </p>
      <button
        type="button"
        aria-label="Filters"
        class="ink flex size-50 shrink-0 items-center justify-center rounded-10 bg-on-primary text-24 text-primary"
        onClick={() => navigation.push(() => <FiltersPage />)}
      >
        <FilterIcon />
      </button>
    </ShowUp>
  )
}

function FeaturedJob({ job }: { job: Job }) {
  const { title, cardTitle = title, companyName, companyLogo, salary, location } = job
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink flex h-180 w-280 shrink-0 flex-col rounded-20 bg-primary p-20"
      onClick={() => navigation.push(() => <Detail_page job={job} />)}
    >
      <span class="flex w-full gap-10">
        <span class="size-50 shrink-0 rounded-10 bg-secondary p-10">
          <img src={getImagePath(companyLogo)} alt="" class="size-full rounded-8" />
        </span>
        <span class="grow">
          <span class="block text-16 font-bold">{cardTitle}</span>
          <span class="block text-14 text-secondary/60">{companyName}</span>
        </span>
        <BookmarkIcon class="-me-4 text-24" />
      </span>
      <span class="my-auto flex gap-10">
        {jobTags.map((tag) => (
          <span key={tag} class="min-w-70 rounded-30 bg-secondary/25 px-8 text-center text-14/25">
            {tag}
          </span>
        ))}
      </span>
      <span class="flex w-full justify-between text-16 text-secondary/80">
        <span>{salary}</span>
        <span>{location}</span>
      </span>
    </button>
  )
}

const RecommendedJob = ({ title, cardTitle = title, companyName, companyLogo, salary }: Job) => (
  <article class="flex h-150 w-140 shrink-0 flex-col items-center rounded-20 bg-on-primary pt-10 text-center">
    <span class="flex size-60 shrink-0 items-center justify-center rounded-full bg-black">
      <img src={getImagePath(companyLogo)} alt="" class="size-32 rounded-8" />
    </span>
    <h3 class="mt-5 text-14 font-bold">{cardTitle}</h3>
    <p class="mt-3 text-12 text-on-secondary">{companyName}</p>
    <p class="mt-5 text-14 font-bold text-secondary/70">{salary}</p>
  </article>
)

/** A job in the "Popular Jobs" list. All of them have the same logo, whatever the company. */
const PopularJob = ({ title, cardTitle = title, companyName, salary }: Job) => (
  <article class="flex h-100 items-center rounded-20 bg-on-primary text-16 text-secondary/80">
    <span class="flex w-[15%] justify-center">
      <RoundPicture name="drible.jpg" class="size-30" />
    </span>
    <div class="w-1/2 ps-10">
      <h3 class="truncate font-bold text-secondary">{cardTitle}</h3>
      <p class="truncate">{companyName}</p>
    </div>
    <p class="w-[35%] pe-10 text-end">{salary}</p>
  </article>
)
