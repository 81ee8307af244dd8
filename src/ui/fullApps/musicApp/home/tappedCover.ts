import { signal, useComputed } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { tagOf } from '../shared/music'

const tapped = signal<object | undefined>(undefined)

/** What opens now is no song's or playlist's own page: the cover that was tapped before stays where it is. */
export function keepCovers() {
  tapped.value = undefined
}

/** A song may stand on the page several times, and a playlist bear its name: only the cover that was tapped flies. */
export function useTappedCover(record: { id: string; name: string }, open: () => void) {
  const card = useRef({}).current
  return {
    tag: useComputed(() => (tapped.value === card ? tagOf(record) : undefined)),
    onTap() {
      tapped.value = card
      open()
    },
  }
}
