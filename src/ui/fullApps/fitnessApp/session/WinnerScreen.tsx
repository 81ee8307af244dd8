import { useComputed } from '@preact/signals'
import { easeInOutBack, mix } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { SlideIn, useEntrance } from '../shared/entrance'
import { getImagePath } from '../shared/getImagePath'
import { Page } from '../shared/Page'

/** Sample figures, the same for every session. */
const figures = [
  { value: '10', label: 'workout' },
  { value: '340', label: 'cal' },
  { value: '10:00', label: 'minutes' },
]

export function WinnerScreen() {
  const navigation = useNavigation()
  const { progress } = useEntrance(700)
  /** Reveals the picture from its middle towards the top and bottom, with a slight overshoot. */
  const opening = useComputed(() => {
    const height = mix(0.1, 1, easeInOutBack(progress.value))
    return `clip-path:inset(${Math.max(0, 50 - 50 * height)}% 0);transform:scaleY(${Math.max(1, height)})`
  })
  return (
    <Page class="flex flex-col text-center landscape:flex-row">
      {/* On wide screens, a gradient extends the picture's background: enlarging the picture would crop the trophy. */}
      <div
        class="h-[55dvh] w-full shrink-0 bg-linear-to-b from-[#bf8a84] via-[#c18a86] via-40% to-[#eaaea7] landscape:h-full landscape:first-half"
        style={opening}
      >
        <img
          src={getImagePath('win.jpg')}
          alt=""
          class="mx-auto h-full max-w-full object-cover mask-x-from-90%"
        />
      </div>
      <div class="relative flex grow flex-col items-center overflow-x-clip bg-white pb-[calc(4dvh+var(--bottom-inset))]">
        <h1 class="mt-10 text-18/24 font-bold text-primary">Congratulations!</h1>
        <p>YOu Have Completedthe workout</p> {/* sic */}
        {/* Clips the numbers while they slide down, so that they appear from behind this box's top border. */}
        <div class="mt-10 w-full overflow-clip border-t border-black/12">
          <SlideIn
            entrance={useEntrance(800)}
            y={-1}
            class="mx-auto flex max-w-(--form) justify-evenly pt-[2.3dvh]"
          >
            {figures.map(({ value, label }) => (
              <p key={label} class="text-18/24 font-medium">
                <b class="block text-22/29">{value}</b>
                {label}
              </p>
            ))}
          </SlideIn>
        </div>
        <SlideIn entrance={useEntrance(1000)} x={1} class="mt-auto flex w-full justify-center">
          <CustomRoundedButton
            title="Home"
            class="h-[7dvh] w-[84%] max-w-(--form)"
            onTap={() => navigation.push('fitnesshomepage')}
          />
        </SlideIn>
      </div>
    </Page>
  )
}
