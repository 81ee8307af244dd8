import type { ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import BackIcon from '~icons/ic/round-chevron-left'

interface FormPageProps {
  children: ComponentChildren
  /** Shown below the form. Doesn't scroll with it, except in landscape. */
  below?: ComponentChildren
}

/** A page with a white back button above a scrolling form. In landscape, the page scrolls as a whole. */
export function FormPage({ children, below }: FormPageProps) {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <main class="scroll-y flex size-full flex-col pt-[calc(10px+var(--top-inset))] pb-[calc(16px+var(--bottom-inset))]">
      <button
        type="button"
        aria-label="Back"
        class="ink ms-20 flex size-44 shrink-0 sideways:absolute items-center justify-center rounded-8 bg-white text-30 text-black elevation-2"
        onClick={() => navigation.pop()}
      >
        <BackIcon class="rtl:-scale-x-100" />
      </button>
      <div class="scroll-y flex min-h-0 grow flex-col py-12 px-column-20 sideways:py-0 landscape:flex-none landscape:overflow-visible">
        {children}
      </div>
      {below && <div class="melts-away relative px-column-20">{below}</div>}
    </main>
  )
}

const box = {
  class: 'sheet h-56 px-16',
  inputClass: 'text-16 text-black placeholder:text-14 placeholder:text-[#6b6c6d]',
}

/** A text field in a white box, with its label above. */
export function LabelledField({ label, ...field }: FieldProps & { label: string }) {
  return (
    <div>
      <p class="pt-14 pb-8 text-18 text-black">{label}</p>
      <Field {...box} class={`${box.class} ${field.disabled ? 'bg-white/50!' : ''}`} {...field} />
    </div>
  )
}

export function LabelledPassword({
  label,
  ...field
}: Pick<FieldProps, 'value' | 'hint'> & { label: string }) {
  return (
    <div>
      <p class="pt-14 pb-8 text-18 text-black">{label}</p>
      <PasswordField {...box} {...field} eyeClass="-me-12 text-on-secondary" />
    </div>
  )
}
