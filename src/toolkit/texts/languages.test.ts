import { signal } from '@preact/signals'
import { expect, test } from 'vitest'
import { createTexts } from './languages'

type Words = Record<string, string>

/** Language files that load or fail only when the test says so. */
function slowFiles() {
  const waiting = new Map<string, { come: (words: Words) => void; fail: () => void }>()
  const load = (name: string) =>
    new Promise<Words>((come, fail) => {
      waiting.set(name, { come, fail: () => fail(new Error('Offline')) })
    })
  const settled = () => new Promise((done) => setTimeout(done))
  return {
    load,
    async come(name: string, words: Words) {
      waiting.get(name)?.come(words)
      await settled()
    },
    async fail(name: string) {
      waiting.get(name)?.fail()
      await settled()
    },
  }
}

test('the language selected last wins, and its missing texts are in English', async () => {
  const files = slowFiles()
  const language = signal('en')
  const text = createTexts({ load: files.load, language, fallback: 'en' })
  expect(text.ready.value).toBe(false)
  await files.come('en', { save: 'Save', close: 'Close' })
  expect([text.ready.value, text('save')]).toEqual([true, 'Save'])

  language.value = 'es'
  language.value = 'pt'
  expect(text('save')).toBe('Save')
  await files.come('pt', { save: 'Salvar' })
  await files.come('es', { save: 'Guardar' })
  expect([text('save'), text('close')]).toEqual(['Salvar', 'Close'])
})

test('if a language fails to load, the old one stays, and selecting it again retries', async () => {
  const files = slowFiles()
  const language = signal('es')
  const text = createTexts({ load: files.load, language, fallback: 'en' })
  await files.come('en', { save: 'Save' })
  await files.fail('es')
  expect(text('save'), 'falls back to English').toBe('Save')

  language.value = 'pt'
  await files.come('pt', { save: 'Salvar' })
  language.value = 'es'
  await files.fail('es')
  expect(text('save')).toBe('Salvar')
  language.value = 'en'
  language.value = 'es'
  await files.come('es', { save: 'Guardar' })
  expect(text('save')).toBe('Guardar')
})
