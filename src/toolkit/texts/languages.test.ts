import { signal } from '@preact/signals'
import { expect, test } from 'vitest'
import { createTexts } from './languages'

type Texts = Record<string, string>

/** Simulates language files that load or fail only when the test calls `resolve` or `fail`. */
function slowFiles() {
  const pending = new Map<string, { resolve: (texts: Texts) => void; fail: () => void }>()
  const load = (name: string) =>
    new Promise<Texts>((resolve, reject) => {
      pending.set(name, { resolve, fail: () => reject(new Error('Offline')) })
    })
  const settled = () => new Promise((resolve) => setTimeout(resolve))
  return {
    load,
    async resolve(name: string, texts: Texts) {
      pending.get(name)?.resolve(texts)
      await settled()
    },
    async fail(name: string) {
      pending.get(name)?.fail()
      await settled()
    },
  }
}

test('the language selected last wins, and its missing texts are in English', async () => {
  const files = slowFiles()
  const language = signal('en')
  const text = createTexts({ load: files.load, language, fallback: 'en' })
  expect(text.ready.value).toBe(false)
  await files.resolve('en', { save: 'Save', close: 'Close' })
  expect([text.ready.value, text('save')]).toEqual([true, 'Save'])

  language.value = 'es'
  language.value = 'pt'
  expect(text('save')).toBe('Save')
  await files.resolve('pt', { save: 'Salvar' })
  await files.resolve('es', { save: 'Guardar' })
  expect([text('save'), text('close')]).toEqual(['Salvar', 'Close'])
})

test('if a language fails to load, the old one stays, and selecting it again retries', async () => {
  const files = slowFiles()
  const language = signal('es')
  const text = createTexts({ load: files.load, language, fallback: 'en' })
  await files.resolve('en', { save: 'Save' })
  await files.fail('es')
  expect(text('save'), 'falls back to English').toBe('Save')

  language.value = 'pt'
  await files.resolve('pt', { save: 'Salvar' })
  language.value = 'es'
  await files.fail('es')
  expect(text('save')).toBe('Salvar')
  language.value = 'en'
  language.value = 'es'
  await files.resolve('es', { save: 'Guardar' })
  expect(text('save')).toBe('Guardar')
})
