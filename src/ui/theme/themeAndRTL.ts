import { effect, signal } from '@preact/signals'
import { type ColorTheme, colorThemes } from './colors'

interface ThemeAndRTLState {
  readonly theme: ColorTheme
  readonly textDirection: 'ltr' | 'rtl'
}

/** The colour theme and text direction of all pages. They aren't saved: the app always starts with the defaults. */
export const themeAndRTL = signal<ThemeAndRTLState>({
  theme: colorThemes[0] as ColorTheme,
  textDirection: 'ltr',
})

export function changeTheme(theme: ColorTheme) {
  themeAndRTL.value = { ...themeAndRTL.peek(), theme }
}

export function changeTextDirection(textDirection: ThemeAndRTLState['textDirection']) {
  themeAndRTL.value = { ...themeAndRTL.peek(), textDirection }
}

/** Applies the selected colours and text direction to the document, and updates it when they change. */
export function startTheme() {
  const root = document.documentElement
  return effect(() => {
    const { theme, textDirection } = themeAndRTL.value
    root.dir = textDirection
    root.style.setProperty('--primary', theme.primary)
    root.style.setProperty('--primary-container', theme.primaryContainer)
  })
}
