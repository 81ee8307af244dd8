import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { Screen } from '@/toolkit/controls/Screen'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { easeIn } from '@/toolkit/motion/curves'
import ChevronIcon from '~icons/ic/sharp-arrow-forward-ios'
import { getAppBar } from '../shared/getAppBar'
import { AnimationFromBottomSide } from '../shared/slideIns'

const counters = [
  { label: 'Tracks', end: 86 },
  { label: 'Artists', end: 47 },
  { label: 'Playlist', end: 42 },
  { label: 'Download', end: 101 },
]

/**
 * The rows in the order in which they slide in, `delay` ms after the tab opens. A tap on them does nothing, not even
 * on "Logout".
 */
const entries = [
  { heading: 'Settings', delay: 250 },
  { item: 'Music Language(s)', delay: 300 },
  { item: 'Equalizer', delay: 300 },
  { item: 'Download Quality', delay: 300 },
  { heading: 'Podcast Settings', delay: 350 },
  { item: 'Add Categories', delay: 400 },
  { heading: 'Profile', delay: 450 },
  { item: 'Edit Profile', delay: 500 },
  { item: 'Help & Support', delay: 500 },
  { item: 'Logout', delay: 500 },
]

export function Profile() {
  const counterAnimationController = useAnimation(700)
  useEffect(() => {
    counterAnimationController.forward()
  }, [])
  return (
    <Screen appBar={getAppBar('Profile')}>
      <div class="scroll-y size-full px-column-0 pb-15">
        <img
          src="assets/images/fullApps/music/singer7.jpg"
          alt=""
          class="mx-auto mt-10 size-100 rounded-full"
        />
        <div class="mx-20 mt-10 flex h-75 items-center justify-around">
          {counters.map((counter) => (
            <Counter key={counter.label} {...counter} controller={counterAnimationController} />
          ))}
        </div>
        {entries.map(({ heading, item, delay }) => (
          <AnimationFromBottomSide key={heading ?? item} delay={delay}>
            {heading ? (
              <h2 class="px-10 py-15 text-20/24 font-bold">{heading}</h2>
            ) : (
              <p class="mx-10 my-5 flex h-40 items-center text-on-secondary">
                <span class="grow">{item}</span>
                <ChevronIcon class="text-18 text-primary rtl:-scale-x-100" />
              </p>
            )}
          </AnimationFromBottomSide>
        ))}
      </div>
    </Screen>
  )
}

interface CounterProps {
  label: string
  end: number
  controller: AnimationControls
}

const Counter = ({ label, end, controller }: CounterProps) => (
  <p class="text-center">
    <span class="block text-30/36 font-bold tabular-nums">
      {useComputed(() => Math.round(end * easeIn(controller.progress.value)))}
    </span>
    <span class="text-on-secondary">{label}</span>
  </p>
)
