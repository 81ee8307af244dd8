import { type Signal, useSignal } from '@preact/signals'
import { Benefits, ContinueButton, PremiumPage } from './PremiumPage'

const plans = [
  { key: '1', count: '6', unit: 'month', price: '$9.99' },
  { key: '2', count: '1', unit: 'year', price: '$12.99' },
  { key: '3', count: '3', unit: 'month', price: '$6.99' },
]

/** The selected plan isn't saved: reopening the page resets it. */
export function AllPlansActivity() {
  const selectedPlan = useSignal('2')
  return (
    <PremiumPage
      title="Unlimited Access"
      offer={
        <>
          <hr class="mx-[calc(100dvh/22-100vw/18)] mt-[calc(100dvh/19)] h-2 border-0 bg-white sideways:hidden" />
          <h2 class="pt-[calc(100dvh/34)] text-center text-18/22">Choose a Plan</h2>
          <PlanCards selectedPlan={selectedPlan} />
          <p class="pt-[calc(100dvh/28)] text-center">
            <span class="text-white/60">Trial period : </span>
            <b>1 week for FREE</b>
          </p>
          <ContinueButton class="mt-[calc(100dvh/20)]" />
        </>
      }
    >
      <p class="pt-5">Get access to all features</p>
      <Benefits>
        {[
          'Relax and sleep with unlimited contents',
          'Release stress and anxiety with programs',
          'New topic everyday',
          'Take notes and track your mood',
          'Use everywhere with offline mode',
          'Changing 2m+ lives',
        ]}
      </Benefits>
    </PremiumPage>
  )
}

const PlanCards = ({ selectedPlan }: { selectedPlan: Signal<string> }) => (
  <div class="flex justify-center gap-[min(5vw,24px)] pt-[calc(100dvh/30)]">
    {plans.map(({ key, count, unit, price }) => (
      <button
        key={key}
        type="button"
        aria-label={`${count} ${unit}, ${price}`}
        aria-pressed={key === selectedPlan.value}
        class="ink flex h-[calc(100dvh/6.5)] min-h-104 w-[calc(100vw/3.8)] max-w-140 flex-col items-center justify-center gap-5 rounded-24 bg-background text-20/24 font-bold text-muted shadow-[5px_10px_10px_#00000033] aria-pressed:button-shadow-color aria-pressed:text-white"
        onClick={() => {
          selectedPlan.value = key
        }}
      >
        <span>{count}</span>
        <span>{unit}</span>
        <span class="font-normal">{price}</span>
      </button>
    ))}
  </div>
)
