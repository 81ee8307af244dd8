import { type Signal, useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import EmailIcon from '~icons/ic/baseline-email'
import LockIcon from '~icons/ic/baseline-lock'
import PersonIcon from '~icons/ic/baseline-person'
import { svgFolder } from '../shared/svgFolder'
import { FormHead, fieldStyles, PrimaryButton, SignInFrame, SocialButtons } from './SignInFrame'

/** A sign-up form whose fields are never checked, and whose button does nothing. */
export function SignupPage() {
  const gender = useSignal('Female')
  return (
    <SignInFrame
      head={<FormHead greeting="Welcome to" name="News," subheading="Signup to continue" title="Sign up" />}
      bottomWidget={<SocialButtons />}
    >
      <Field {...fieldStyles} hint="Username" leading={<PersonIcon class="text-24" />} />
      <Field {...fieldStyles} hint="Email Address" type="email" leading={<EmailIcon class="text-24" />} />
      <Field {...fieldStyles} hint="Password" passwordChar="•" leading={<LockIcon class="text-24" />} />
      <div class="flex gap-30" role="radiogroup" aria-label="Gender">
        <Gender name="Male" icon="male.svg" gender={gender} />
        <Gender name="Female" icon="female.svg" gender={gender} />
      </div>
      <p class="px-10 text-center text-14/20 font-bold tracking-[0.5px]">
        By pressing 'Signup' you agree to our
        <br />
        <u class="text-(--heading)">terms & conditions</u>
      </p>
      <PrimaryButton onTap={() => {}}>Sign up</PrimaryButton>
    </SignInFrame>
  )
}

function Gender({ name, icon, gender }: { name: string; icon: string; gender: Signal<string> }) {
  const isChosen = gender.value === name
  return (
    // biome-ignore lint/a11y/useSemanticElements: styled as a badge, without the arrow keys of a radio input
    <button
      type="button"
      role="radio"
      aria-checked={isChosen}
      class="flex items-center gap-10"
      onClick={() => {
        gender.value = name
      }}
    >
      <span
        class={`flex size-40 items-center justify-center rounded-full transition-colors ${isChosen ? 'bg-primary' : ''}`}
      >
        <TintedIcon src={svgFolder + icon} class="size-22" />
      </span>
      <span class={isChosen ? '' : 'opacity-50'}>{name}</span>
    </button>
  )
}
