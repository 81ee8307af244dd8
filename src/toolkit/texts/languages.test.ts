import { signal } from '@preact/signals'
import { expect, test } from 'vitest'
import { createTexts } from './languages'

type Words = Record<string, string>

/** Language files that come when the test says so, or never. */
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

test('of two quick choices the last one wins, and what it lacks is English', async () => {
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

test('a language that can not come leaves the old one, and may come the next time', async () => {
  const files = slowFiles()
  const language = signal('es')
  const text = createTexts({ load: files.load, language, fallback: 'en' })
  await files.come('en', { save: 'Save' })
  await files.fail('es')
  expect(text('save'), 'better English than nothing').toBe('Save')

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
