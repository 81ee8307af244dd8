import { useSignal } from '@preact/signals'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'
import { PanelPage } from '../shared/PanelPage'
import { useBlurredSheets } from '../shared/useBlurredSheets'
import { KavriAllProperty1 } from './KavriAllProperty1'
import { KavriAllProperty2 } from './KavriAllProperty2'
import { KavriAllProperty3 } from './KavriAllProperty3'
import { KavriAllProperty4 } from './KavriAllProperty4'

/** A form to offer a home, in four steps that fade into each other. Hidden steps stay mounted to keep their state. */
export function KavriAddProperty() {
  const sheets = useBlurredSheets()
  const currentStep = useSignal(1)
  const turn = (steps: number) => () => {
    currentStep.value += steps
    // Ignore the second tap of a double tap, which would skip a step.
    ignoreDoubleTap()
  }
  const stepProps = { onNext: turn(1), onBack: turn(-1) }
  const steps = [
    <KavriAllProperty1 {...stepProps} />,
    <KavriAllProperty2 {...stepProps} />,
    <KavriAllProperty3 {...stepProps} />,
    <KavriAllProperty4 {...stepProps} sheets={sheets} />,
  ]
  return (
    <PanelPage title="Add Properties" above={sheets.blur} class="relative overflow-hidden">
      {steps.map((step, index) => (
        <div
          key={index}
          class="invisible absolute inset-0 opacity-0 transition-[opacity,visibility] duration-500 data-[shown=true]:visible data-[shown=true]:opacity-100"
          data-shown={currentStep.value === index + 1}
          inert={currentStep.value !== index + 1}
        >
          {step}
        </div>
      ))}
    </PanelPage>
  )
}
