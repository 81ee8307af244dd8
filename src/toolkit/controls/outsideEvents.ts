import { type ReadonlySignal, useSignalEffect } from '@preact/signals'
import type { RefObject } from 'preact'

/** While `isOpen` is true, calls `close` when one of the `events` happens outside the `inside` elements. */
export function useOutsideEvents(
  isOpen: ReadonlySignal<boolean>,
  inside: readonly RefObject<Element | null>[],
  close: () => void,
  events: readonly ('pointerdown' | 'click' | 'scroll')[],
) {
  useSignalEffect(() => {
    if (!isOpen.value) return
    const closeIfOutside = ({ target }: Event) => {
      if (!inside.some((ref) => ref.current?.contains(target as Node))) close()
    }
    for (const event of events) addEventListener(event, closeIfOutside, true)
    return () => {
      for (const event of events) removeEventListener(event, closeIfOutside, true)
    }
  })
}
