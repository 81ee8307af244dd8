import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BackNextRow } from '../shared/CustomRoundedButton'
import { CustomYourselfAppBar } from '../shared/CustomYourselfAppBar'
import { SlideIn, useEntrance } from '../shared/entrance'
import { Page } from '../shared/Page'

const levelList = ['Beginner', 'Intermediate', 'Advanced']

export function AboutYourselfLevel() {
  const navigation = useNavigation()
  const selectedLevel = useSignal('')
  return (
    <Page class="flex flex-col">
      <SlideIn entrance={useEntrance(700)} y={1}>
        <CustomYourselfAppBar
          title="Physical Activity Level?"
          substring={'Choose your regular activity level.This will\n Help  us To Personal plans for you.'}
        />
      </SlideIn>
      <SlideIn
        entrance={useEntrance(800)}
        y={1}
        class="mx-auto flex w-full max-w-(--form) grow flex-col justify-center gap-15 px-[2.5dvh]"
      >
        {levelList.map((level) => (
          <button
            key={level}
            type="button"
            aria-pressed={selectedLevel.value === level}
            class="ink h-[max(9dvh,48px)] rounded-20 border border-black/7 text-center text-17 font-bold transition-colors aria-pressed:bg-primary aria-pressed:text-white"
            onClick={() => {
              selectedLevel.value = level
            }}
          >
            {level}
          </button>
        ))}
      </SlideIn>
      <SlideIn entrance={useEntrance(900)} y={1}>
        <BackNextRow
          class="h-[13vw] max-h-72"
          onBack={() => navigation.pop()}
          onNext={() => navigation.push('profilescreen')}
        />
      </SlideIn>
    </Page>
  )
}
