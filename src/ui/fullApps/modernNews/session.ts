import { computed } from '@preact/signals'
import { type Look, useDark } from '@/toolkit/device/dark'
import { lasting } from '@/toolkit/device/lasting'

const themes = { light: 'light', Dark: 'dark', system: 'system' } as const
type Theme = keyof typeof themes
const isTheme = (value: unknown): value is Theme => typeof value === 'string' && Object.hasOwn(themes, value)

export const appTheme = lasting('App Theme', 'system', isTheme)
const look = computed<Look>(() => themes[appTheme.value])
/** Whether the app shows its dark colours now. */
export const useIsDark = () => useDark(look)

/** In the order in which they are offered. */
export const languages = { en: 'English', es: 'español', hi: 'हिंदी', tr: 'Türk', pt: 'português' } as const
export type LanguageCode = keyof typeof languages
const isLanguage = (value: unknown): value is LanguageCode =>
  typeof value === 'string' && Object.hasOwn(languages, value)

export const languageCode = lasting('languageCode', 'en', isLanguage)

/** Set once the introduction has been read, or the login skipped: the app then begins at its home. */
export const hasSeenIntro = lasting('loginfirstNews App', false)

/** The size last chosen for an article. Each article starts at its own all the same. */
export const fontValue = lasting('fontValue', '')
