import { useSignal } from '@preact/signals'
import { Fragment } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'
import { billOf, type CartLine } from '../cart/cartLines'
import { PlumoraHome } from '../home/PlumoraHome'
import { PageBar } from '../shared/PageBar'
import { Address } from './Address'
import { Delivery, PROMO_DISCOUNT } from './Delivery'
import { GradientButton } from './GradientButton'
import { Payment } from './Payment'
import { showSuccessDialog } from './successDialog'

const steps = [
  { label: 'Delivery', view: Delivery },
  { label: 'Address', view: Address },
  { label: 'Payment', view: Payment },
]
const LAST_STEP = steps.length - 1

/**
 * Returns the step to show after a tap on `tapped`. From the first step, a tap on "Payment" opens "Address", which
 * can't be skipped.
 */
const stepToShow = (tapped: number, current: number) => (tapped === LAST_STEP && current === 0 ? 1 : tapped)

/** The checkout with its three steps. Each step is reset when the user switches to it. */
export function PlumoraCheckout({ lines }: { lines: readonly CartLine[] }) {
  const navigation = useNavigation()
  const currentStep = useSignal(0)
  const Step = steps[currentStep.value]?.view ?? Delivery

  const proceed = async () => {
    if (currentStep.value < LAST_STEP) {
      currentStep.value += 1
      // Ignore the second tap of a double tap, which would skip the new step.
      ignoreDoubleTap()
    } else if (await showSuccessDialog(navigation)) {
      navigation.replace(() => <PlumoraHome />)
    }
  }
  return (
    <Screen
      appBar={<PageBar title="Checkout" />}
      bottomBar={
        <div class="flex items-center justify-between bg-white px-column-16 pt-6 pb-[calc(6px+var(--bottom-inset))] shadow-[0_-1px_0_#0000001f]">
          <bdi>total : $ {billOf(lines, PROMO_DISCOUNT).total}</bdi>
          <GradientButton class="h-40 px-15" onTap={proceed}>
            {currentStep.value === LAST_STEP ? 'Proceed' : 'Continue'}
          </GradientButton>
        </div>
      }
    >
      <div class="flex size-full flex-col">
        <Stepper
          currentStep={currentStep.value}
          onTap={(tapped) => {
            currentStep.value = stepToShow(tapped, currentStep.value)
          }}
        />
        <hr class="border-black/12" />
        <div class="scroll-y min-h-0 grow px-column-0">
          <Step key={currentStep.value} lines={lines} />
        </div>
      </div>
    </Screen>
  )
}

interface StepperProps {
  currentStep: number
  onTap: (step: number) => void
}

const Stepper = ({ currentStep, onTap }: StepperProps) => (
  <ol class="flex items-center px-column-8 py-8">
    {steps.map(({ label }, step) => (
      <Fragment key={label}>
        {step > 0 && <li class="h-1 grow bg-black/12" aria-hidden="true" />}
        <li>
          <button
            type="button"
            aria-current={step === currentStep ? 'step' : undefined}
            class="group ink flex h-40 items-center gap-7 rounded-4 px-4 aria-[current]:text-primary"
            onClick={() => onTap(step)}
          >
            <span class="flex size-20 items-center justify-center rounded-full bg-grey text-12 text-white group-aria-[current]:bg-primary">
              {step + 1}
            </span>
            {label}
          </button>
        </li>
      </Fragment>
    ))}
  </ol>
)
