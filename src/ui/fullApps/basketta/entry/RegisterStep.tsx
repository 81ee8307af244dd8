import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { BottomButton } from '../shared/PrimaryButton'

interface RegisterStepProps {
  title: string
  explanation: string
  onNext: () => void
  children: ComponentChildren
}

/** A step of the registration. "Next" always continues, whatever the user has entered. */
export function RegisterStep({ title, explanation, onNext, children }: RegisterStepProps) {
  return (
    <Screen
      appBar={<BaskettaAppbar title="Register" />}
      bottomBar={
        <BottomButton class="py-30" onTap={onNext}>
          Next
        </BottomButton>
      }
    >
      <div class="scroll-y size-full px-column-20 pt-20">
        <h2 class="text-28/36 text-heading">{title}</h2>
        <p class="py-8 text-quiet">{explanation}</p>
        {children}
      </div>
    </Screen>
  )
}
