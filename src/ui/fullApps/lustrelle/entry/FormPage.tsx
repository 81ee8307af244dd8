import type { ComponentChildren } from 'preact'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import ChevronIcon from '~icons/ic/baseline-chevron-left'
import { PressAndAct } from '../shared/PressAndAct'

interface FormPageProps {
  title: string
  subtitle: string
  /** The fields and the button. */
  children: ComponentChildren
}

/** A page with a form, for example to sign up. On a phone in landscape, the fields are beside the title. */
export function FormPage({ title, subtitle, children }: FormPageProps) {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <main class="flex size-full flex-col pt-(--top-inset) sideways:flex-row">
      <IconButton label="Back" class="my-4 text-30 text-black" onTap={() => navigation.pop()}>
        <ChevronIcon class="rtl:-scale-x-100" />
      </IconButton>
      <div class="scroll-y min-h-0 grow px-column-15 pb-30 sideways:grid sideways:grid-cols-2 sideways:gap-40 sideways:px-0 sideways:pe-30 sideways:pt-12 sideways:pb-10">
        <div>
          <h1 class="text-28/36 font-bold whitespace-pre-line text-primary">{title}</h1>
          <p class="pt-8 title-medium tracking-[0.5px] text-on-secondary">{subtitle}</p>
        </div>
        <div>{children}</div>
      </div>
    </main>
  )
}

interface FormButtonProps {
  children: string
  onPress?: () => void
  /** Classes of the button: its top margin and its font size. */
  class?: string
}

export function FormButton({ children, onPress, class: className = '' }: FormButtonProps) {
  return (
    <PressAndAct
      class={`block w-full rounded-15 py-15 sideways:mt-16 sideways:py-12 text-center font-bold tracking-[0.5px] text-primary ${className}`}
      onPress={onPress}
    >
      {children}
    </PressAndAct>
  )
}
