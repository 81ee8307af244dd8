import type { ComponentChildren } from 'preact'
import { DashedLine } from '@/toolkit/controls/dashes'
import { Rule } from '../shared/Rule'
import { defaultRide, pickUpOf, type Ride } from './trip'

interface PickUpDropProps {
  ride?: Ride
  /** When the ride starts and ends. If left out, no times are shown. */
  times?: readonly [start: string, end: string]
  class?: string
}

/** The pick-up and drop-off addresses, joined by a dashed line. */
export function PickUpDrop({ ride = defaultRide, times, class: className = '' }: PickUpDropProps) {
  return (
    <div class={className}>
      <Stop label="PICK UP" address={pickUpOf(ride)} time={times?.[0]} markClass="text-black">
        <div class="absolute start-12 top-[calc(50%+15px)] h-28 text-black/50">
          <DashedLine dashes="3 4" down class="w-1" />
        </div>
      </Stop>
      <Rule class="ms-42 my-7" />
      <Stop label="DROP-OFF" address={ride.dropOff} time={times?.[1]} markClass="text-primary" />
    </div>
  )
}

interface StopProps {
  label: string
  address: string
  time?: string
  markClass: string
  children?: ComponentChildren
}

const Stop = ({ label, address, time, markClass, children }: StopProps) => (
  <div class="relative flex items-center gap-16">
    <span class={`flex size-25 shrink-0 items-center justify-center ${markClass}`}>
      <span class="absolute size-25 rounded-full bg-current opacity-40" />
      <span class="size-15 rounded-full bg-current" />
    </span>
    {children}
    <div class="min-w-0 grow">
      <p class="text-12/16 text-[#959595]">{label}</p>
      <p class="truncate text-16/21 font-semibold text-on-primary">{address}</p>
    </div>
    {time && <span class="shrink-0 self-end pb-3 text-12 font-semibold text-on-primary">{time}</span>}
  </div>
)
