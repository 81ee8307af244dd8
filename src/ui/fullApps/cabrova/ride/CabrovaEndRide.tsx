import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { PercentBar } from '@/toolkit/controls/percent'
import { screenSize } from '@/toolkit/device/screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { Rule } from '../shared/Rule'
import { CabrovaRating } from './CabrovaRating'
import { CallDriver, CarAndDriver, DriverRow, DriverText } from './DriverRow'
import { MapWithCard } from './MapWithCard'
import { defaultRide, type Ride } from './trip'

/** The page for a ride in progress. Nothing happens when the progress bar is full: only the button ends the ride. */
export function CabrovaEndRide({ ride = defaultRide }: { ride?: Ride }) {
  const navigation = useNavigation()
  return (
    <MapWithCard overMap={<ProgressBox />}>
      <div class="flex justify-between px-(--edge) pt-30 text-12 font-semibold text-on-primary">
        <span>On Trip</span>
        <span>{ride.to}</span>
      </div>
      <Rule class="mx-(--edge) my-12" />
      <DriverRow class="px-(--edge)">
        <CarAndDriver />
        <DriverText />
        <CallDriver />
      </DriverRow>
      <Rule class="mx-(--edge) my-12" />
      <BigButton
        class="mx-(--edge)! mt-auto w-auto!"
        onTap={() => navigation.push(() => <CabrovaRating ride={ride} />)}
      >
        END RIDE
      </BigButton>
    </MapWithCard>
  )
}

function ProgressBox() {
  const timer = useAnimation(10_000)
  useEffect(() => {
    timer.forward()
  }, [])
  /** The bar grows by the phone's width in 10 s. Its track is 100 px shorter, so it is full after less than 10 s. */
  const percent = useComputed(() => {
    const width = Math.min(screenSize.value.width, 540)
    return Math.min(1, (timer.progress.value * width) / (width - 100))
  })
  return (
    <div class="absolute inset-x-(--edge) top-[min(max(100px,calc(var(--top-inset)+56px)),40dvh-96px)] sideways:inset-x-[2vw] sideways:end-[58%] sideways:top-72 h-80 rounded-8 bg-black/54 px-20 pt-10 text-center text-white backdrop-blur-[3px]">
      <h1 class="text-12/16">Reaching Destination in</h1>
      <p class="text-16/21 font-semibold">25 Mins</p>
      <PercentBar
        progress={percent}
        label="Way to the destination"
        class="mt-10 h-10 rounded-10 text-primary"
        restClass="bg-white"
      />
    </div>
  )
}
