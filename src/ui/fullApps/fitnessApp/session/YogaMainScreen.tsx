import { useComputed, useSignalEffect } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { Spinner } from '@/toolkit/controls/Spinner'
import { Clip } from '@/toolkit/media/Clip'
import { type Player, useClip } from '@/toolkit/media/player'
import { Waiting } from '@/toolkit/media/Waiting'
import { eachFrame } from '@/toolkit/motion/frames'
import { useNavigation } from '@/toolkit/pages/navigation'
import { getImagePath } from '../shared/getImagePath'
import { Page } from '../shared/Page'
import { workoutVideo } from '../workouts/workouts'
import { CountdownRing } from './CountdownRing'
import { CurrentDurationContainer } from './CurrentDurationContainer'
import { useInFront } from './useInFront'

/**
 * An exercise. All exercises show the same clip. Countdown and progress bar follow the position of the clip, so they
 * pause whenever the clip does, whatever the cause.
 */
export function YogaMainScreen({ index }: { index: number }) {
  const clip = useClip(getImagePath('video.mp4'))
  const isInFront = useInFront()
  const resume = () => {
    if (isInFront.value && !clip.element.ended) clip.play()
  }
  useSignalEffect(() => {
    if (!isInFront.value) clip.pause()
    else if (clip.duration.value) resume()
  })
  useSignalEffect(() => (clip.playing.value ? eachFrame(clip.read) : undefined))
  return (
    <Page>
      {clip.failed.value ? (
        <FailedClip clip={clip} />
      ) : clip.duration.value ? (
        <Exercise index={index} clip={clip} onTap={resume} />
      ) : (
        // biome-ignore lint/a11y/noStaticElementInteractions: see `Exercise`
        // biome-ignore lint/a11y/useKeyWithClickEvents: see above
        <div class="flex size-full items-center justify-center text-primary" onClick={resume}>
          <Spinner />
        </div>
      )}
    </Page>
  )
}

interface ExerciseProps {
  index: number
  clip: ReturnType<typeof useClip>
  onTap: () => void
}

function Exercise({ index, clip, onTap }: ExerciseProps) {
  const navigation = useNavigation()
  const seconds = Math.floor(clip.duration.value)
  const left = useComputed(() => Math.max(0, seconds - clip.position.value))
  const skip = () =>
    index + 1 < workoutVideo.length
      ? navigation.push('yoganextscreen', { args: { index } })
      : navigation.push('winnerscreen')
  return (
    // A tap starts the clip on phones in power-saving mode, which block autoplay.
    // biome-ignore lint/a11y/noStaticElementInteractions: not a control, as the clip normally starts automatically
    // biome-ignore lint/a11y/useKeyWithClickEvents: see above
    <div class="flex size-full flex-col landscape:flex-row" onClick={onTap}>
      <BackButton class="absolute start-10 top-[max(15px,var(--top-inset))] z-1" />
      {/* On wide screens, this gradient extends the clip's background on both sides. */}
      <div class="relative h-[50dvh] w-full shrink-0 landscape:h-full landscape:first-half bg-linear-to-b from-[#a8b39a] via-[#b5c0a5] via-55% to-[#d3dec0]">
        <Clip player={clip} class="mx-auto h-full max-w-full object-contain object-bottom mask-x-from-92%" />
        <Waiting player={clip} class="inset-0 m-auto size-60 rounded-full bg-white p-12 text-primary" />
        <div class="absolute start-(--start-inset) end-0 bottom-10 px-10">
          <CurrentDurationContainer clip={clip} seconds={seconds} />
        </div>
      </div>
      <div class="flex grow flex-col items-center pb-[calc(5dvh+var(--bottom-inset))]">
        <h1 class="my-auto text-25/33 font-bold">{workoutVideo[index]?.name}</h1>
        <CountdownRing
          left={left}
          seconds={seconds}
          class="size-[max(14.3dvh,96px)] text-[#6841ff]"
          restClass="text-white"
          textClass="text-40/52"
        />
        <div class="mt-auto flex w-full max-w-(--form) justify-evenly text-primary">
          <span class={pill}>priveous{/* sic */}</span>
          <button type="button" class={`ink ${pill}`} onClick={skip}>
            skip
          </button>
        </div>
      </div>
    </div>
  )
}

const pill = 'flex h-[max(12vw,44px)] max-h-60 w-2/5 items-center justify-center rounded-40 bg-primary/20'

const FailedClip = ({ clip }: { clip: Player }) => (
  <div class="flex size-full flex-col items-center justify-center gap-20 px-30 text-center">
    <BackButton class="absolute start-10 top-[max(15px,var(--top-inset))]" />
    <p class="text-18/25">This exercise could not be loaded.</p>
    <button type="button" class={`ink text-primary ${pill}`} onClick={clip.play}>
      Try again
    </button>
  </div>
)
