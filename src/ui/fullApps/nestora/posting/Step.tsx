import type { ComponentChildren } from 'preact'
import { MainButton } from '../shared/MainButton'

/** The callbacks that each step gets from `KavriAddProperty`, to open the next or the previous step. */
export interface StepProps {
  onNext: () => void
  onBack: () => void
}

interface StepFrameProps {
  title?: string
  number: number
  /** Shown at the bottom of the step. */
  buttons: ComponentChildren
  children: ComponentChildren
}

export function Step({
  title = 'Tell us about your \n Property!',
  number,
  buttons,
  children,
}: StepFrameProps) {
  return (
    <section class="scroll-y flex size-full flex-col px-column-20 pt-[4dvh] pb-[calc(24px+var(--bottom-inset))] sideways:pb-0">
      <header class="flex items-center justify-between border-b border-line pb-10">
        <h2 class="text-20/26 font-semibold whitespace-pre-wrap">{title}</h2>
        <p class="text-12 text-[#565656]">step {number} of 4</p>
      </header>
      {children}
      <div class="mt-auto flex items-center justify-evenly pt-20 sideways:sticky sideways:bottom-0 sideways:bg-white sideways:pt-8 sideways:pb-[calc(8px+var(--bottom-inset))]">
        {buttons}
      </div>
    </section>
  )
}

interface BackNextProps extends StepProps {
  next?: string
}

export function BackNextBtn({ onBack, onNext, next = 'Next Step' }: BackNextProps) {
  return (
    <>
      <button type="button" class="ink min-h-48 rounded-full px-20 text-16 font-medium" onClick={onBack}>
        Back
      </button>
      <MainButton class="h-48 w-186 text-16" onTap={onNext}>
        {next}
      </MainButton>
    </>
  )
}
