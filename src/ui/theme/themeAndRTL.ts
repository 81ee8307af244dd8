import { effect, signal } from '@preact/signals'
import { type ColorTheme, colorThemes } from './colors'

interface ThemeAndRTLState {
  readonly theme: ColorTheme
  readonly textDirection: 'ltr' | 'rtl'
}

/** The kit's colours and text direction, for every page of the run. Nothing is stored: each start is the default. */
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

/** Keeps the document in the colours and the direction chosen. */
export function startTheme() {
  const root = document.documentElement
  return effect(() => {
    const { theme, textDirection } = themeAndRTL.value
    root.dir = textDirection
    root.style.setProperty('--primary', theme.primary)
    root.style.setProperty('--primary-container', theme.primaryContainer)
  })
}
