import { computed, effect, type ReadonlySignal, signal } from '@preact/signals'

/** A language's texts; it may lack some. */
type Texts<Key extends string> = Partial<Readonly<Record<Key, string>>>

interface TextFiles<Key extends string> {
  /** Fetches a language's texts, when it is first chosen. */
  load: (language: string) => Promise<Texts<Key>>
  language: ReadonlySignal<string>
  /** Has every text; shown where the chosen language lacks one. */
  fallback: string
}

/**
 * The texts of an application in the language chosen: `text('save')` redraws what shows it. Until another language has
 * come the old one stays, also if it never comes; nothing should be shown before `text.ready`.
 */
export function createTexts<Key extends string>({ load, language, fallback }: TextFiles<Key>) {
  const files = new Map<string, Promise<Texts<Key> | undefined>>()
  const file = (name: string) => {
    const known = files.get(name)
    if (known) return known
    const coming = load(name).catch(() => {
      // It may come the next time that it is chosen.
      files.delete(name)
      return undefined
    })
    files.set(name, coming)
    return coming
  }

  const shown = signal<Texts<Key> | undefined>(undefined)
  effect(() => {
    const wanted = language.value
    Promise.all([file(fallback), file(wanted)]).then(([spare, chosen]) => {
      if (language.peek() === wanted && (chosen || !shown.peek())) shown.value = { ...spare, ...chosen }
    })
  })
  const text = (key: Key): string => shown.value?.[key] ?? key
  return Object.assign(text, { ready: computed(() => shown.value !== undefined) })
}
