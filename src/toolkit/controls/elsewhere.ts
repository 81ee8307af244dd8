import { type ReadonlySignal, useSignalEffect } from '@preact/signals'
import type { RefObject } from 'preact'

/** While `isOpen` is true, calls `close` when one of the `events` happens outside the `inside` elements. */
export function useElsewhere(
  isOpen: ReadonlySignal<boolean>,
  inside: readonly RefObject<Element | null>[],
  close: () => void,
  events: readonly ('pointerdown' | 'click' | 'scroll')[],
) {
  useSignalEffect(() => {
    if (!isOpen.value) return
    const look = ({ target }: Event) => {
      if (!inside.some((part) => part.current?.contains(target as Node))) close()
    }
    for (const event of events) addEventListener(event, look, true)
    return () => {
      for (const event of events) removeEventListener(event, look, true)
    }
  })
}
