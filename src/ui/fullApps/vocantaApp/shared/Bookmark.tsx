import { signal } from '@preact/signals'
import FilledIcon from '~icons/ic/baseline-bookmark'
import OutlinedIcon from '~icons/ic/outline-bookmark-border'
import type { Job } from './jobs'

const kept = signal<readonly Job[]>([])

/** Filled once the user has kept the job. */
export const Bookmark = ({ job, class: className }: { job: Job; class?: string }) => {
  const Icon = kept.value.includes(job) ? FilledIcon : OutlinedIcon
  return <Icon class={className} />
}

export const toggleBookmark = (job: Job) => {
  kept.value = kept.value.includes(job) ? kept.value.filter((other) => other !== job) : [...kept.value, job]
}
