import type { ComponentChild, ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { text } from '../language/texts'
import { hasSeenIntro } from '../session'
import { PrivacyPolicy } from '../settings/PrivacyPolicy'
import { Icon } from '../shared/Icon'
import { usePageStatusBar } from '../shared/NewsPage'
import { ManagePref } from './ManagePref'

/** Opens the next page after signing in, and closes all earlier pages, so the user can't go back to them. */
export const openNextPage = (navigation: Navigation) =>
  navigation.replaceAbove('', hasSeenIntro.value ? '/home' : () => <ManagePref from="signIn" />)

interface SignInPageProps {
  title: string
  /** Shown in the upper corner. */
  corner?: ComponentChild
  children: ComponentChildren
}

/** A sign-in page: a form that is no wider than on a phone, with links to the terms at the bottom. */
export function SignInPage({ title, corner, children }: SignInPageProps) {
  usePageStatusBar()
  return (
    <main class="scroll-y relative size-full">
      <div class="mx-auto flex min-h-full max-w-480 flex-col items-center px-20 pt-[calc(20px+var(--top-inset))] pb-[calc(30px+var(--bottom-inset))]">
        <div class="flex h-44 w-full shrink-0 justify-end sideways:absolute sideways:end-20 sideways:w-auto">
          {corner}
        </div>
        <h1 class="headline-small mt-[3dvh] mb-30 text-center sideways:mt-0 sideways:mb-15 font-bold tracking-[0.5px] text-primary">
          {title}
        </h1>
        {children}
        <TermPolicyTxt />
      </div>
    </main>
  )
}

function TermPolicyTxt() {
  const navigation = useNavigation()
  const link = 'ink -my-6 rounded-4 py-6 text-primary underline'
  return (
    <footer class="body-large mt-auto pt-35 text-center">
      <p class="opacity-70">{text('agreeTermPolicy_lbl')}</p>
      <p>
        <button
          type="button"
          class={link}
          onClick={() => navigation.push(() => <PrivacyPolicy title="term_cond" />)}
        >
          {text('term_lbl')}
        </button>
        <span class="opacity-70"> {text('and_lbl')} </span>
        <button
          type="button"
          class={link}
          onClick={() => navigation.push(() => <PrivacyPolicy title="privacy_policy" />)}
        >
          {text('pri_policy')}
        </button>
      </p>
    </footer>
  )
}

const boxClass =
  'h-52 rounded-10 bg-surface px-14 shadow-[inset_0_0_0_1.5px_var(--line)] focus-within:shadow-[inset_0_0_0_1px_var(--line)]'
const inputClass = 'title-medium placeholder:text-current'

export function TextBox(props: FieldProps) {
  return <Field {...props} class={boxClass} inputClass={inputClass} />
}

export function PasswordBox(props: FieldProps) {
  return (
    <PasswordField
      {...props}
      class={boxClass}
      inputClass={inputClass}
      eye={(hides) => <Icon name="eye_icon.svg" class={`size-16 ${hides ? '' : 'text-primary'}`} />}
      eyeClass="-me-14"
    />
  )
}

export function PrimaryButton({ children, onTap }: { children: string; onTap: () => void }) {
  return (
    <button
      type="button"
      class="ink mx-auto block h-48 w-[60vw] max-w-288 truncate rounded-7 bg-primary px-8 text-center text-21/28 font-semibold tracking-[0.6px] text-white"
      onClick={onTap}
    >
      {children}
    </button>
  )
}
