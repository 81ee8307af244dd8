import { useNavigation } from '@/toolkit/pages/navigation'
import CheckIcon from '~icons/ic/baseline-check'
import { JobFinder } from '../search/JobFinder'
import { ApplicationPage, CustomAppBar } from '../shared/CustomAppBar'
import { ShowUp } from '../shared/entrances'
import type { Job } from '../shared/jobs'
import { MainButton } from '../shared/MainButton'
import { TrackApplication } from './TrackApplication'

export function Successfully_Apply({ job }: { job: Job }) {
  const navigation = useNavigation()
  return (
    <ApplicationPage
      appBar={
        <ShowUp delay={400} class="w-full text-start">
          <CustomAppBar text="Confirmation" job={job} />
        </ShowUp>
      }
      class="flex flex-col items-center bg-on-primary pb-[calc(var(--bottom-inset)+16px)] text-center sideways:flex-row"
    >
      <div class="h-20 w-full shrink-0 bg-background sideways:hidden" />
      {/* The spacers around the texts shrink on short screens. */}
      <div class="h-40 shrink sideways:h-20" />
      <ShowUp delay={500}>
        <SuccessBadge />
      </ShowUp>
      <ShowUp delay={600} class="mt-20 sideways:mt-10">
        <h2 class="text-22 font-bold">Successful</h2>
      </ShowUp>
      <ShowUp delay={700} class="px-column-10 pt-10">
        <p class="text-16 text-secondary/60">
          You've successfully applied to {job.companyName} {job.title} role.you can see the job status from
          Application Tracking. {/* sic */}
        </p>
      </ShowUp>
      <div class="h-[10dvh] min-h-16 shrink sideways:h-0" />
      <ShowUp delay={800} class="w-full px-column-40">
        <MainButton onTap={() => navigation.push(() => <TrackApplication job={job} />)}>Track</MainButton>
      </ShowUp>
      <ShowUp delay={900} class="w-full px-column-40 pt-20 sideways:pt-12">
        <MainButton outlined onTap={() => navigation.push(() => <JobFinder />)}>
          {'Browse Jobs '}
        </MainButton>
      </ShowUp>
    </ApplicationPage>
  )
}

const SuccessBadge = () => (
  <span class="mx-auto flex size-120 sideways:size-72 items-center justify-center rounded-full bg-secondary">
    <span class="flex size-3/4 items-center justify-center rounded-full bg-linear-to-b from-[#86ec7c] to-[#52d248] text-90 sideways:text-54">
      <CheckIcon />
    </span>
  </span>
)
