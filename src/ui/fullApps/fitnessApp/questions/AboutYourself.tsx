import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import FemaleIcon from '~icons/ic/baseline-female'
import MaleIcon from '~icons/ic/baseline-male'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { CustomYourselfAppBar } from '../shared/CustomYourselfAppBar'
import { SlideIn, useEntrance } from '../shared/entrance'
import { Page } from '../shared/Page'

const genders = [
  { label: 'male', icon: MaleIcon },
  { label: 'female', icon: FemaleIcon },
]

export function AboutYourself() {
  const navigation = useNavigation()
  const entrance = useEntrance(500)
  const selectedGender = useSignal('')
  return (
    <Page>
      <SlideIn entrance={entrance} x={1} class="flex size-full flex-col">
        <CustomYourselfAppBar
          title="Tell about your self" // sic
          substring={'to give you a better expreince and results \n we  need  to know  your gender '} // sic
        />
        <div class="flex grow flex-col items-center justify-center gap-[2.5dvh] landscape:flex-row">
          {genders.map(({ label, icon: Icon }) => (
            <button
              key={label}
              type="button"
              aria-pressed={selectedGender.value === label}
              class="ink flex size-[min(50vw,27dvh)] landscape:size-[max(27dvh,140px)] flex-col items-center justify-center rounded-full bg-[#707070]/80 text-25 text-white transition-colors aria-pressed:bg-primary"
              onClick={() => {
                selectedGender.value = label
              }}
            >
              <Icon class="text-80" />
              {label}
            </button>
          ))}
        </div>
        <CustomRoundedButton
          title="Continue"
          class="mx-auto mb-[calc(25px+var(--bottom-inset))] h-[7dvh] w-[85%] max-w-(--form)"
          onTap={() => navigation.push('yourselfage')}
        />
      </SlideIn>
    </Page>
  )
}
