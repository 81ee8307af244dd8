import { computed } from '@preact/signals'
import { type Look, useDark } from '@/toolkit/device/dark'
import { persistentSignal } from '@/toolkit/device/persistentSignal'

const themes = { light: 'light', Dark: 'dark', system: 'system' } as const
type Theme = keyof typeof themes
const isTheme = (value: unknown): value is Theme => typeof value === 'string' && Object.hasOwn(themes, value)

export const appTheme = persistentSignal('App Theme', 'system', isTheme)
const look = computed<Look>(() => themes[appTheme.value])
/** Returns whether the dark theme is active. */
export const useIsDark = () => useDark(look)

/** The languages, in the order in which the language dialog lists them. */
export const languages = { en: 'English', es: 'español', hi: 'हिंदी', tr: 'Türk', pt: 'português' } as const
export type LanguageCode = keyof typeof languages
const isLanguage = (value: unknown): value is LanguageCode =>
  typeof value === 'string' && Object.hasOwn(languages, value)

export const languageCode = persistentSignal('languageCode', 'en', isLanguage)

/** Set when the user finishes the introduction or skips the login. From then on, the app starts on the home page. */
export const hasSeenIntro = persistentSignal('loginfirstNews App', false)

/** The text size last selected in an article. It is only stored: every article still opens in the default size. */
export const fontValue = persistentSignal('fontValue', '')
