import type { ComponentChildren } from 'preact'
import { Picture } from '../shared/pictures'
import { driver } from './trip'

/** A row with information about the driver and the car. */
export function DriverRow({
  children,
  class: className = '',
}: {
  children: ComponentChildren
  class?: string
}) {
  return <div class={`flex items-center gap-8 ${className}`}>{children}</div>
}

/** The driver's photo. It shrinks if a small phone has no space for the whole row. */
export function DriverPhoto({ class: className }: { class: string }) {
  return <Picture name="driver" alt={driver.name} class={`rounded-10 ${className}`} />
}

/** A picture of the car, partly covered by the driver's photo. */
export function CarAndDriver() {
  return (
    <div class="flex shrink-0">
      <Picture
        name="car"
        alt={driver.car}
        class="h-60 w-80 max-[359px]:w-64 max-[343px]:w-52 rounded-10 bg-[#efefef] object-contain pe-14 soft-shadow"
      />
      <DriverPhoto class="-ms-16 h-60 w-52 border-2 border-white" />
    </div>
  )
}

export function DriverText() {
  return (
    <div class="grow whitespace-nowrap">
      <p class="text-14/19 font-bold text-on-primary uppercase">{driver.name}</p>
      <p class="text-12/17 text-[#676767]">{driver.car}</p>
      <p class="text-12/17 text-[#676767]">
        OTP :<span class="font-semibold text-[#8a6d00]">{driver.otp}</span>
      </p>
    </div>
  )
}

export function CallDriver() {
  return (
    <button
      type="button"
      class="ink h-40 rounded-8 bg-primary px-8 max-[343px]:px-4 text-center text-12/15 font-semibold text-on-primary elevation-2"
    >
      Call Driver
    </button>
  )
}

export function Cost({ label, children }: { label: string; children: string }) {
  return (
    <div class="shrink-0 text-12/19 text-on-primary last:ms-17">
      <p>{label}</p>
      <p class="text-14 font-bold text-[#676767]">{children}</p>
    </div>
  )
}
