import { tagOf } from './music'

let tapped: HTMLElement | null = null

/** What opens now is no song's or playlist's own page: the cover that was tapped before stays where it is. */
export function keepCovers() {
  delete tapped?.dataset.shared
}

/**
 * A song may stand on the page several times, and a playlist bear its name: only the cover that was tapped flies.
 * Written at once, since the next page looks for it before this one is drawn anew.
 */
export function letFly(card: HTMLElement, record: { id: string; name: string }) {
  keepCovers()
  tapped = card.querySelector('img')
  if (tapped) tapped.dataset.shared = tagOf(record)
}
