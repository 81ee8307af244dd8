import type { Signal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import CheckIcon from '~icons/ic/baseline-check'
import { homePictures } from '../places/places'
import { Picture } from '../shared/pictures'

interface FormPageProps {
  /** Sets the minimum height of the glass pane behind the form. Longer forms make the pane taller. */
  class: string
  /** Content on top of the picture, above the glass pane, such as a close button. */
  corner?: ComponentChildren
  children: ComponentChildren
}

/**
 * A page with a form on a glass pane, over a picture of a coast. On a phone in landscape, the form has two columns.
 * What is typed isn't used: every button just opens the next page.
 */
export function FormPage({ class: className, corner, children }: FormPageProps) {
  useStatusBar('light')
  return (
    <main class="relative size-full" data-preload={homePictures}>
      <Picture name="form" class="edge-to-edge absolute inset-0" />
      {corner}
      <section
        class={`glass-box-curve edge-to-edge bg-white/20 absolute inset-x-0 bottom-0 flex max-h-[calc(100dvh-85px)] sideways:max-h-[calc(100dvh-20px)] flex-col overflow-clip ${className}`}
      >
        <div class="scroll-y safe-sides min-h-0 px-column-30 pb-(--bottom-inset) sideways:grid sideways:grid-cols-2 sideways:gap-x-20 sideways:px-60">
          {children}
        </div>
      </section>
    </main>
  )
}

export function FormTitle({ children }: { children: string }) {
  return (
    <h1 class="pt-40 text-center text-35/45 text-black short:pt-20 sideways:col-span-2 sideways:pt-15 sideways:text-28/36">
      {children}
    </h1>
  )
}

/** Classes of the pill-shaped box that text fields, the drop-down and the date button share. */
export const pill = 'mt-15 h-50 w-full rounded-50 bg-white/80 px-20 text-18'

export function FormField(props: FieldProps) {
  return <Field {...props} class={pill} inputClass="text-18 text-black placeholder:text-grey" nextOnEnter />
}

export function PasswordField() {
  return <FormField hint="Password" passwordChar="•" />
}

export function TickRow({ on, children }: { on: Signal<boolean>; children: string }) {
  return (
    <label class="relative flex cursor-pointer items-center gap-10 py-20 text-18 sideways:pt-15 sideways:pb-0">
      <input
        type="checkbox"
        class="absolute inset-0 opacity-0"
        checked={on}
        onChange={(event) => {
          on.value = event.currentTarget.checked
        }}
      />
      <span class="rounded-10 bg-white/80 p-5 text-24 text-grey">
        <CheckIcon class={`transition-opacity ${on.value ? '' : 'opacity-0'}`} />
      </span>
      {children}
    </label>
  )
}

interface ActionButtonProps {
  onTap: () => void
  /** Sets the button's width. */
  class?: string
  children: ComponentChildren
}

export function ActionButton({
  onTap,
  class: className = 'w-[clamp(160px,40vw,220px)]',
  children,
}: ActionButtonProps) {
  return (
    <button
      type="button"
      class={`ink ms-auto flex items-center justify-center gap-5 rounded-25 bg-primary py-13 text-25/34 text-white sideways:col-start-2 sideways:mt-15 sideways:py-8 ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}

interface LinkRowProps {
  question: string
  link: string
  onTap: () => void
}

/** A question with a link for users who need another page ("Don't have account? Sign up"), below a line. */
export function LinkRow({ question, link, onTap }: LinkRowProps) {
  return (
    <div class="flex items-center justify-center gap-10 border-t-2 border-white/70 py-[calc(100dvh/24-10px)] text-15">
      <span>{question}</span>
      <button type="button" class="ink rounded-4 py-10 text-black" onClick={onTap}>
        <span class="border-b border-black pb-1">{link}</span>
      </button>
    </div>
  )
}
