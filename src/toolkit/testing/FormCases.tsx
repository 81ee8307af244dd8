import { useSignal } from '@preact/signals'
import { ChoiceChip } from '@/toolkit/controls/choices'
import { Field, required } from '@/toolkit/controls/Field'
import { useCheck, useForm } from '@/toolkit/controls/form'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { CaseButton, Cases } from './Cases'

export function FormCases() {
  const form = useForm()
  const name = useSignal('')
  const phone = useSignal('')
  const story = useSignal('')
  const password = useSignal('')
  const repeatedPassword = useSignal('')
  const city = useSignal('')
  const email = useSignal('')
  const answer = useSignal('')
  const agreed = useSignal(false)
  const agreementError = useCheck(agreed, (yes) => (yes ? undefined : 'Please agree'), {
    form,
    checkOn: 'button',
  })
  return (
    <Cases>
      <Field form={form} value={name} hint="Name" check={required('Enter your name')} leading="Dr." />
      <Field
        form={form}
        value={phone}
        hint="Phone"
        type="tel"
        checkOn="button"
        check={required('Enter your phone')}
      />
      <Field value={email} hint="E-mail" type="email" nextOnEnter />
      <Field value={city} hint="City" floats />
      <Field value={story} hint="Story" lines={3} inputClass="max-h-120 text-16" />
      <PasswordField value={password} hint="Password" passwordChar="*" />
      <PasswordField
        form={form}
        value={repeatedPassword}
        hint="Password again"
        passwordChar="."
        nextOnEnter
        check={(text) => (text === password.value ? undefined : 'Not the same')}
      />
      <ChoiceChip chosen={agreed.value} onChoose={() => (agreed.value = !agreed.value)}>
        I agree
      </ChoiceChip>
      <p class="text-error">{agreementError}</p>
      <CaseButton onTap={() => (answer.value = form.validate() ? 'Sent' : 'Held back')}>Send</CaseButton>
      <p>{answer}</p>
    </Cases>
  )
}
