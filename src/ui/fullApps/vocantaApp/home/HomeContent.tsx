import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import SearchIcon from '~icons/ic/baseline-search'
import FilterIcon from '~icons/ic/outline-settings-input-composite'
import { Detail_page } from '../apply/Detail_page'
import { FiltersPage } from '../search/FiltersPage'
import { JobFinder } from '../search/JobFinder'
import { Bookmark } from '../shared/Bookmark'
import { ShowUp } from '../shared/entrances'
import { type Job, jobs, jobTags } from '../shared/jobs'
import { getImagePath, RoundPicture } from '../shared/RoundPicture'
import { SectionTitle } from '../shared/SectionTitle'
import { user } from '../shared/user'

export const HomeContent = ({ onAvatar }: { onAvatar?: () => void }) => (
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
        <RecommendedJob key={job.title} job={job} />
      ))}
    </ShowUp>
    <Title>Popular Jobs</Title>
    <div class="space-y-10 px-10">
      {jobs.map((job) => (
        <PopularJob key={job.title} job={job} />
      ))}
    </div>
  </main>
)

function Title({ children }: { children: string }) {
  const navigation = useNavigation()
  return (
    <SectionTitle
      class="px-10 pt-30 pb-15 text-18 flat:pt-15"
      moreClass="text-16 text-on-secondary"
      onMore={() => navigation.push(() => <JobFinder />)}
    >
      {children}
    </SectionTitle>
  )
}

const Greeting = ({ onAvatar }: { onAvatar?: () => void }) => (
  <header class="flex items-center justify-between px-10 pt-30 pb-40 flat:py-10">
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
      <button
        type="button"
        class="ink flex h-50 w-[70vw] grow items-center justify-center gap-15 rounded-10 bg-on-primary text-16 text-on-secondary"
        onClick={() => navigation.push(() => <JobFinder />)}
      >
        <SearchIcon class="text-24" />
        Search a job or position
      </button>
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

interface JobCardProps {
  job: Job
  class: string
  children: ComponentChildren
}

/** Opens its job, however it looks. */
function JobCard({ job, class: className, children }: JobCardProps) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class={`ink flex shrink-0 rounded-20 ${className}`}
      onClick={() => navigation.push(() => <Detail_page job={job} />)}
    >
      {children}
    </button>
  )
}

function FeaturedJob({ job }: { job: Job }) {
  const { title, companyName, companyLogo, salary, location } = job
  return (
    <JobCard job={job} class="h-180 w-280 flex-col bg-(--filled) p-20">
      <span class="flex w-full gap-10">
        <span class="size-50 shrink-0 rounded-10 bg-secondary p-10">
          <img src={getImagePath(companyLogo)} alt="" class="size-full rounded-8" />
        </span>
        <span class="grow">
          <span class="block text-16 font-bold">{title}</span>
          <span class="block text-14">{companyName}</span>
        </span>
        <Bookmark job={job} class="-me-4 text-24" />
      </span>
      <span class="my-auto flex gap-10">
        {jobTags.map((tag) => (
          <span key={tag} class="min-w-70 rounded-30 bg-black/25 px-8 text-center text-14/25">
            {tag}
          </span>
        ))}
      </span>
      <span class="flex w-full justify-between text-16">
        <span>{salary}</span>
        <span>{location}</span>
      </span>
    </JobCard>
  )
}

const RecommendedJob = ({ job }: { job: Job }) => (
  <JobCard job={job} class="h-150 w-140 flex-col items-center bg-on-primary pt-10 text-center">
    <span class="flex size-60 shrink-0 items-center justify-center rounded-full bg-black">
      <img src={getImagePath(job.companyLogo)} alt="" class="size-32 rounded-8" />
    </span>
    <span class="mt-5 text-14 font-bold">{job.title}</span>
    <span class="mt-3 text-12 text-on-secondary">{job.companyName}</span>
    <span class="mt-5 text-14 font-bold text-secondary/70">{job.salary}</span>
  </JobCard>
)

const PopularJob = ({ job }: { job: Job }) => (
  <JobCard job={job} class="h-100 w-full items-center bg-on-primary text-16 text-secondary/80">
    <span class="flex w-[15%] justify-center">
      <RoundPicture name={job.companyLogo} class="size-30" />
    </span>
    <span class="w-1/2 ps-10">
      <span class="block truncate font-bold text-secondary">{job.title}</span>
      <span class="block truncate">{job.companyName}</span>
    </span>
    <span class="w-[35%] pe-10 text-end">{job.salary}</span>
  </JobCard>
)
