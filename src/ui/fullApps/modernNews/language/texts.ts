import { createTexts } from '@/toolkit/texts/languages'
import { type LanguageCode, languageCode } from '../session'
import type en from './en.json'

export type TextKey = keyof typeof en

const files: Record<LanguageCode, () => Promise<{ default: Partial<Record<TextKey, string>> }>> = {
  en: () => import('./en.json'),
  es: () => import('./es.json'),
  hi: () => import('./hi.json'),
  tr: () => import('./tr.json'),
  pt: () => import('./pt.json'),
}

/** Returns a text in the selected language. Components that show it re-render when the language changes. */
export const text = createTexts<TextKey>({
  load: async (language) => (await files[language as LanguageCode]()).default,
  language: languageCode,
  fallback: 'en',
})
