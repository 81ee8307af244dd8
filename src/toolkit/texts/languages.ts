import { computed, effect, type ReadonlySignal, signal } from '@preact/signals'

/** The texts of one language. Some may be missing. */
type Texts<Key extends string> = Partial<Readonly<Record<Key, string>>>

interface TextFiles<Key extends string> {
  /** Loads the texts of a language, when they are first needed. */
  load: (language: string) => Promise<Texts<Key>>
  language: ReadonlySignal<string>
  /** The language that has every text. It fills in where the selected language lacks one. */
  fallback: string
}

/**
 * Creates a function that returns texts in the selected language. Components that show `text('save')` re-render when
 * the language changes. Until a new language has loaded, or if it can't be loaded, the old one stays. Show nothing
 * before `text.ready` is true.
 */
export function createTexts<Key extends string>({ load, language, fallback }: TextFiles<Key>) {
  const files = new Map<string, Promise<Texts<Key> | undefined>>()
  const file = (name: string) => {
    const known = files.get(name)
    if (known) return known
    const coming = load(name).catch(() => {
      // Forget the failed attempt, so that the language is loaded again when it is next selected.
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
