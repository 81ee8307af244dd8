import { type ReadonlySignal, signal, useComputed } from '@preact/signals'

const looks = ['light', 'dark', 'system'] as const

export type Look = (typeof looks)[number]

export const isLook = (value: unknown): value is Look => looks.includes(value as Look)

const darkQuery = matchMedia('(prefers-color-scheme: dark)')
const systemIsDark = signal(darkQuery.matches)
darkQuery.addEventListener('change', ({ matches }) => {
  systemIsDark.value = matches
})

/** Returns a signal that is true if `look` means dark colours. Used as in `<NestedApp dark={useDark(look)} …>`. */
export const useDark = (look: ReadonlySignal<Look>) =>
  useComputed(() => (look.value === 'system' ? systemIsDark.value : look.value === 'dark'))
