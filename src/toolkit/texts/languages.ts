import { computed, effect, type ReadonlySignal, signal } from '@preact/signals'

/** The texts of one language. Some may be missing. */
type Texts<Key extends string> = Partial<Readonly<Record<Key, string>>>

interface TextFiles<Key extends string> {
  /** Loads the texts of a language. Called when they are first needed. */
  load: (language: string) => Promise<Texts<Key>>
  language: ReadonlySignal<string>
  /** The language that has every text. Its texts replace those that the selected language lacks. */
  fallback: string
}

/**
 * Creates a function that returns texts in the selected language. Components that show `text('save')` re-render when
 * the language changes. Until a new language has loaded, or if it can't be loaded, the old one stays. Show nothing
 * before `text.ready` is true.
 */
export function createTexts<Key extends string>({ load, language, fallback }: TextFiles<Key>) {
  const cache = new Map<string, Promise<Texts<Key> | undefined>>()
  const loadOnce = (name: string) => {
    const cached = cache.get(name)
    if (cached) return cached
    const loading = load(name).catch(() => {
      // Forget the failed attempt, so that the language is loaded again when it is next selected.
      cache.delete(name)
      return undefined
    })
    cache.set(name, loading)
    return loading
  }

  const shown = signal<Texts<Key> | undefined>(undefined)
  effect(() => {
    const selected = language.value
    Promise.all([loadOnce(fallback), loadOnce(selected)]).then(([fallbackTexts, texts]) => {
      if (language.peek() === selected && (texts || !shown.peek()))
        shown.value = { ...fallbackTexts, ...texts }
    })
  })
  const text = (key: Key): string => shown.value?.[key] ?? key
  return Object.assign(text, { ready: computed(() => shown.value !== undefined) })
}
