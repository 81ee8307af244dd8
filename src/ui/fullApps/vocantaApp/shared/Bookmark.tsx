import { signal } from '@preact/signals'
import FilledIcon from '~icons/ic/baseline-bookmark'
import OutlinedIcon from '~icons/ic/outline-bookmark-border'
import type { Job } from './jobs'

const kept = signal<readonly Job[]>([])

export const isKept = (job: Job) => kept.value.includes(job)

export const toggleBookmark = (job: Job) => {
  kept.value = isKept(job) ? kept.value.filter((other) => other !== job) : [...kept.value, job]
}

/** Filled once the user has kept the job. */
export const Bookmark = ({ job, class: className }: { job: Job; class?: string }) =>
  isKept(job) ? <FilledIcon class={className} /> : <OutlinedIcon class={className} />
