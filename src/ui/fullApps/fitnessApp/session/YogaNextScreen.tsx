import { BackButton } from '@/toolkit/controls/BackButton'
import { useCountdown } from '@/toolkit/motion/countdown'
import { useNavigation } from '@/toolkit/pages/navigation'
import PlayIcon from '~icons/ic/round-play-arrow'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { getImagePath } from '../shared/getImagePath'
import { Page } from '../shared/Page'
import { workoutVideo } from '../workouts/workouts'

/** A rest between two exercises. Nothing happens when its countdown ends: the next exercise starts only on a tap. */
export function YogaNextScreen({ index }: { index: number }) {
  const navigation = useNavigation()
  const { left } = useCountdown(9)
  const next = workoutVideo[index + 1]
  const startNext = () => navigation.push('mainyogascreen', { args: { index: index + 1 } })
  return (
    <Page class="flex flex-col items-center pt-[calc(6dvh+var(--top-inset))] pb-[calc(4dvh+var(--bottom-inset))] sideways:ps-[calc(0.5*var(--safe-width))]">
      <BackButton class="absolute start-10 top-[calc(10px+var(--top-inset))] z-1" />
      <h1 class="text-25/33 font-bold text-primary">TAKE A REST</h1>
      <p class="mt-[1dvh] text-20/26 font-bold text-primary">00:0{left}</p>
      <hr class="my-[2dvh] w-full border-black/12" />
      <section class="flex min-h-0 w-[84%] max-w-(--form) grow flex-col gap-[1.5dvh] text-20/26">
        <p>
          Next Movement({index + 1}/{workoutVideo.length})
        </p>
        <h2 class="font-bold">{next?.name}</h2>
        <button
          type="button"
          aria-label={`Play ${next?.name}`}
          class="ink flex max-h-[49dvh] min-h-0 w-full grow portrait:min-[600px]:mx-auto portrait:min-[600px]:max-w-[42dvh] items-center justify-center rounded-30 sideways:absolute sideways:inset-y-0 sideways:start-0 sideways:max-h-none sideways:first-half sideways:rounded-none"
          onClick={startNext}
        >
          <img src={getImagePath(next?.image ?? '')} alt="" class="absolute inset-0 size-full object-cover" />
          <span class="relative flex size-60 items-center justify-center rounded-full bg-white text-35">
            <PlayIcon />
          </span>
        </button>
      </section>
      <CustomRoundedButton
        title="skip Rest"
        class="mt-[3dvh] h-[6dvh] w-[84%] max-w-(--form)"
        onTap={startNext}
      />
    </Page>
  )
}
