import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import CheckedIcon from '~icons/ic/baseline-check-circle'
import UncheckedIcon from '~icons/ic/baseline-radio-button-unchecked'
import { BackNextRow } from '../shared/CustomRoundedButton'
import { CustomYourselfAppBar } from '../shared/CustomYourselfAppBar'
import { SlideIn, useEntrance } from '../shared/entrance'
import { Page } from '../shared/Page'

const goalList = [
  'Get Fitter',
  'Gain Weight',
  'Lose  Weight', // sic
  'Building Muscles',
  'improving Endurance',
  'other',
] as const

export function AboutYourselfGoal() {
  const navigation = useNavigation()
  const selectedGoals = useSignal<readonly string[]>([goalList[0]])
  const toggle = (goal: string) => {
    const others = selectedGoals.value.filter((other) => other !== goal)
    selectedGoals.value = others.length < selectedGoals.value.length ? others : [...others, goal]
  }
  return (
    <Page class="flex flex-col">
      <SlideIn entrance={useEntrance(700)} y={1}>
        <CustomYourselfAppBar
          title="What is your Goal?"
          substring={"you can choose more than one. Don't\n worry, you can alawys change it late."} // sic
        />
      </SlideIn>
      <SlideIn
        entrance={useEntrance(800)}
        y={1}
        class="scroll-y mx-auto flex min-h-0 w-full max-w-(--form) grow flex-col px-[min(8vw,66px)] py-10"
      >
        <div class="my-auto">
          {goalList.map((goal) => (
            <button
              key={goal}
              type="button"
              aria-pressed={selectedGoals.value.includes(goal)}
              class="ink mt-10 flex h-[max(9dvh,48px)] w-full items-center justify-between rounded-20 border-2 border-transparent px-[4vw] text-18 whitespace-pre transition-colors aria-pressed:border-primary"
              onClick={() => toggle(goal)}
            >
              {goal}
              {selectedGoals.value.includes(goal) ? (
                <CheckedIcon class="text-24 text-primary" />
              ) : (
                <UncheckedIcon class="text-24 text-primary" />
              )}
            </button>
          ))}
        </div>
      </SlideIn>
      <SlideIn entrance={useEntrance(900)} y={1}>
        <BackNextRow
          class="h-[8dvh]"
          onBack={() => navigation.pop()}
          onNext={() => navigation.push('yourselflevel')}
        />
      </SlideIn>
    </Page>
  )
}
