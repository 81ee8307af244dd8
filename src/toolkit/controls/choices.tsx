import type { Signal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { platform } from '@/toolkit/device/platform'
import CheckedIcon from '~icons/ic/baseline-check-box'
import UncheckedIcon from '~icons/ic/baseline-check-box-outline-blank'
import ChosenIcon from '~icons/ic/baseline-radio-button-checked'
import UnchosenIcon from '~icons/ic/baseline-radio-button-unchecked'

interface CheckBoxProps {
  on: Signal<boolean>
  children: ComponentChildren
  class?: string
}

/** A check box with its label; a tap on either toggles it. The text colour in `class` is its colour when checked. */
export function CheckBox({ on, children, class: className = 'text-primary' }: CheckBoxProps) {
  const Icon = on.value ? CheckedIcon : UncheckedIcon
  return (
    <label class="relative flex cursor-pointer items-center">
      <input
        type="checkbox"
        class="absolute inset-0 z-1 opacity-0"
        checked={on.value}
        onChange={(event) => {
          on.value = event.currentTarget.checked
        }}
      />
      <span
        class={`ink flex size-40 shrink-0 items-center justify-center rounded-full text-24 ${on.value ? className : 'text-black/54'}`}
      >
        <Icon />
      </span>
      {children}
    </label>
  )
}

interface RadioProps<Choice> {
  chosen: Signal<Choice>
  /** The choice that this row stands for. */
  value: Choice
  /** The name of the radio group, in which only one row can be selected. */
  name: string
  children: ComponentChildren
  class?: string
}

/** A radio button with its label, in a row that can be tapped anywhere. */
export function RadioRow<Choice>({
  chosen,
  value,
  name,
  children,
  class: className = 'text-primary',
}: RadioProps<Choice>) {
  const isChosen = chosen.value === value
  const Icon = isChosen ? ChosenIcon : UnchosenIcon
  return (
    <label class="ink flex min-h-48 cursor-pointer items-center gap-16 px-16 text-16">
      <input
        type="radio"
        class="absolute inset-0 z-1 opacity-0"
        name={name}
        checked={isChosen}
        onChange={() => {
          chosen.value = value
        }}
      />
      <Icon class={`shrink-0 text-24 ${isChosen ? className : 'text-black/54'}`} />
      <span class="grow py-8">{children}</span>
    </label>
  )
}

interface SwitchProps {
  on: Signal<boolean>
  /** Called when the user toggles the switch, after `on` has been updated. */
  onChange?: (on: boolean) => void
  /** The accessible name. */
  label: string
  class?: string
  /** The colour of the track when off. */
  offClass?: string
  /** Whether the switch has the iOS style; by default, only on iOS devices. */
  ios?: boolean
}

/**
 * A switch in the style of the device's platform. The text colour in `class` is its colour when on. Two CSS variables
 * override single colours, but not in the iOS style: `--track` (the track when on) and `--thumb` (the thumb when off).
 */
export function Switch({
  on,
  onChange,
  label,
  class: className = 'text-primary',
  offClass = 'bg-black/38',
  ios = platform() === 'ios',
}: SwitchProps) {
  const track = ios ? 'h-31 w-51' : 'h-14 w-34'
  const thumb = ios
    ? 'size-27 start-2 bg-white'
    : `size-20 -start-2 ${on.value ? 'bg-current' : 'bg-(--thumb,#fafafa)'}`
  const onClass = ios ? 'bg-current' : 'bg-(--track,color-mix(in_srgb,currentColor_50%,transparent))'
  const thumbShift = ios
    ? 'translate-x-[calc(var(--forward)*20px)]'
    : 'translate-x-[calc(var(--forward)*18px)]'
  return (
    <button
      type="button"
      role="switch"
      aria-checked={on.value}
      aria-label={label}
      class={`flex h-48 items-center px-8 ${className}`}
      onClick={() => {
        on.value = !on.value
        onChange?.(on.value)
      }}
    >
      <span class={`relative flex items-center rounded-full ${track}`}>
        <span class={`absolute inset-0 rounded-full transition ${on.value ? onClass : offClass}`} />
        <span class={`absolute rounded-full transition elevation-2 ${thumb} ${on.value ? thumbShift : ''}`} />
      </span>
    </button>
  )
}

interface ChipProps {
  /** Whether the chip is selected. A tap doesn't change this by itself: update it in `onChoose`. */
  chosen: boolean
  onChoose?: () => void
  children: ComponentChildren
  /** Classes for the chip's colours; `aria-pressed:` sets those of a selected chip. */
  class?: string
}

export function ChoiceChip({
  chosen,
  onChoose,
  children,
  class: className = 'bg-black/10 aria-pressed:bg-primary',
}: ChipProps) {
  return (
    <button
      type="button"
      aria-pressed={chosen}
      class={`ink h-32 min-w-40 rounded-full px-12 text-center ${className}`}
      onClick={onChoose}
    >
      {children}
    </button>
  )
}
