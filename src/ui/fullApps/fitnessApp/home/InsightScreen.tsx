import { useId } from 'preact/hooks'
import { PercentRing, useGrowth } from '@/toolkit/controls/percent'
import { SlideIn, useEntrance } from '../shared/entrance'
import { LogoRow } from '../shared/LogoRow'
import { WorkoutList } from '../workouts/WorkoutList'
import { finishList } from '../workouts/workouts'
import { DateTimeline } from './DateTimeline'

/** Shows sample figures. They are the same for every selected day. */
export function InsightScreen() {
  const rising = { entrance: useEntrance(800), y: 1 }
  return (
    <main class="scroll-y size-full px-[5vw] pt-[calc(10px+var(--top-inset))]">
      <SlideIn {...rising}>
        <LogoRow title="Vigrel" />
      </SlideIn>
      <SlideIn {...rising} class="mt-15 mb-[2.5dvh]">
        <DateTimeline />
      </SlideIn>
      <div class="sideways:flex sideways:items-center sideways:justify-evenly">
        <SlideIn {...rising} class="mb-[4dvh] flex justify-center sideways:mb-0">
          <CircularBar isLarge color="#9c27b0" percent={0.75} value="950" label="Cal" />
        </SlideIn>
        <SlideIn {...rising} class="flex justify-evenly sideways:gap-30">
          <CircularBar color="#ffeb3b" percent={0.8} value="64" label="Workout " />
          <CircularBar color="#f44336" percent={0.4} value="50" label="Minutes" />
          <CircularBar color="#2196f3" percent={0.7} value="72" label="bpm" />
        </SlideIn>
      </div>
      <SlideIn {...rising} class="mt-[2dvh] flex h-44 items-center justify-between">
        <h2 class="text-17 font-bold whitespace-pre">{'Finishied  Workouts' /* sic */}</h2>
        <span>See All</span>
      </SlideIn>
      <SlideIn {...rising}>
        <WorkoutList
          workouts={finishList}
          cardClass="h-[max(15dvh,120px)]"
          nameClass="text-16 font-bold"
          factsClass="text-12 font-bold"
        />
      </SlideIn>
    </main>
  )
}

interface CircularBarProps {
  isLarge?: boolean
  color: string
  percent: number
  value: string
  label: string
}

function CircularBar({ isLarge = false, color, percent, value, label }: CircularBarProps) {
  const gradient = useId()
  return (
    <div style={`color:${color};--arc:url(#${gradient})`}>
      {/* This gradient starts at the top right of the ring, because `PercentRing` rotates its SVG by -90°. */}
      <svg class="absolute size-0" aria-hidden="true">
        <linearGradient id={gradient} x1="1" y1="1" x2="0" y2="0">
          <stop stop-color="currentColor" stop-opacity="0.5" />
          <stop offset="1" stop-color="currentColor" stop-opacity="0.8" />
        </linearGradient>
      </svg>
      <PercentRing
        progress={useGrowth(percent)}
        label={label}
        text={value}
        thickness={10}
        class={`[&_circle+circle]:[stroke:var(--arc)] ${isLarge ? 'size-[min(40vw,200px)] sideways:size-130' : 'size-[min(25vw,125px)]'}`}
        restClass="text-[#eee]"
      >
        <p class={`text-center font-bold ${isLarge ? 'text-22/28' : 'text-18/22'}`}>{value}</p>
        <p class={`text-center text-[#757575] ${isLarge ? 'text-18/24' : 'text-12/16'}`}>{label}</p>
      </PercentRing>
    </div>
  )
}
