import { signal, useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { isLook, type Look, useDark } from '@/toolkit/device/dark'
import { persistentSignal } from '@/toolkit/device/persistentSignal'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { createTexts } from '@/toolkit/texts/languages'
import { CaseButton, Cases } from './Cases'

const look = persistentSignal('toolkit.look', 'system', isLook)

const texts = {
  en: { title: 'A letter', close: 'Close' },
  es: { title: 'Una carta' },
}
const language = signal('en')
const text = createTexts({
  load: async (name) => texts[name as 'en'],
  language,
  fallback: 'en',
})

/** A nested app whose colours (light or dark) and language can be changed while it is open. */
export function DeviceCases() {
  return (
    <NestedApp
      dark={useDark(look)}
      first="letter"
      routes={(name) => ({ name, page: () => <Letter /> })}
      class="[--background:#fff] dark:text-white dark:[--background:#202020]"
    />
  )
}

function Letter() {
  const navigation = useNavigation()
  const letter = useSignal('')
  return (
    <Cases>
      <h1 class="text-24">{text('title')}</h1>
      <Field value={letter} hint="Dear" />
      <CaseButton onTap={() => showDialog(navigation, () => <Looks />)}>Looks</CaseButton>
    </Cases>
  )
}

function Looks() {
  const navigation = useNavigation()
  return (
    <div class="space-x-8 p-24">
      {(['light', 'dark', 'system'] satisfies Look[]).map((name) => (
        <CaseButton key={name} onTap={() => (look.value = name)}>
          {name}
        </CaseButton>
      ))}
      <CaseButton onTap={() => (language.value = 'es')}>español</CaseButton>
      <CaseButton onTap={() => navigation.pop()}>{text('close')}</CaseButton>
    </div>
  )
}
