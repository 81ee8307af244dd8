import { useSignal } from '@preact/signals'
import { Slider } from '@/toolkit/controls/Slider'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { PauseAndStop } from './PauseAndStop'

/** A mock video player: it shows a still picture, and its slider and buttons control nothing. */
export function DoctorVideoPlay({ image }: { image: string }) {
  useStatusBar('light')
  const position = useSignal(3)
  return (
    <main class="relative size-full overflow-hidden text-white">
      <img src={image} alt="" class="size-full object-cover" />
      <div class="absolute inset-0 bg-linear-to-t from-[#eeb311]/90 via-[#eeb311]/40 via-25% to-transparent to-50%" />
      <div class="absolute inset-x-0 bottom-[calc(5dvh+var(--bottom-inset))] flex flex-col gap-[2dvh] sideways:flex-row sideways:items-center sideways:gap-20 sideways:px-24">
        <div class="mx-24 sideways:mx-0 sideways:grow rounded-full bg-white/45 px-6">
          <Slider value={position} min={0} max={7} step={0.01} label="Played" bubbleClass="hidden" />
        </div>
        <p class="text-center font-semibold [text-shadow:0_1px_3px_#000a]">10:05 min</p>
        <PauseAndStop idleClass="bg-white/75 text-primary" />
      </div>
    </main>
  )
}
