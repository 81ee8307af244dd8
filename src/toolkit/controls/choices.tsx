import type { ComponentChildren } from 'preact'
import { platform } from '@/toolkit/device/platform'
import CheckedIcon from '~icons/ic/baseline-check-box'
import UncheckedIcon from '~icons/ic/baseline-check-box-outline-blank'
import ChosenIcon from '~icons/ic/baseline-radio-button-checked'
import UnchosenIcon from '~icons/ic/baseline-radio-button-unchecked'

interface ToggleProps {
  on: boolean
  onChange: (on: boolean) => void
  /** Read aloud; where the text stands beside it, give it as children instead. */
  label?: string
  children?: ComponentChildren
  class?: string
}

/** A check box with its text; a tap on either changes it. Its colour when checked is the text colour of `class`. */
export function CheckBox({ on, onChange, label, children, class: className = 'text-primary' }: ToggleProps) {
  const Icon = on ? CheckedIcon : UncheckedIcon
  return (
    <label class="relative flex cursor-pointer items-center">
      <input
        type="checkbox"
        class="absolute inset-0 z-1 cursor-pointer opacity-0"
        checked={on}
        aria-label={label}
        onChange={(event) => onChange(event.currentTarget.checked)}
      />
      <span
        class={`ink flex size-40 shrink-0 items-center justify-center rounded-full text-24 ${on ? className : 'text-black/54'}`}
      >
        <Icon />
      </span>
      {children}
    </label>
  )
}

interface RadioProps {
  chosen: boolean
  onChoose: () => void
  /** The group that it belongs to: one of a name is chosen. */
  name: string
  children: ComponentChildren
  class?: string
}

/** One of several: a whole row to tap. */
export function RadioRow({
  chosen,
  onChoose,
  name,
  children,
  class: className = 'text-primary',
}: RadioProps) {
  const Icon = chosen ? ChosenIcon : UnchosenIcon
  return (
    <label class="ink flex min-h-48 cursor-pointer items-center gap-16 px-16 text-16">
      <input
        type="radio"
        class="absolute inset-0 z-1 cursor-pointer opacity-0"
        name={name}
        checked={chosen}
        onChange={onChoose}
      />
      <Icon class={`shrink-0 text-24 ${chosen ? className : 'text-black/54'}`} />
      <span class="grow py-8">{children}</span>
    </label>
  )
}

/**
 * A switch in the style of the phone it runs on. Its colour when on is the text colour of `class`. Other than on iOS,
 * `--track` names another colour for its track when on, `--thumb` one for its thumb when off.
 */
export function Switch({
  on,
  onChange,
  label,
  class: className = 'text-primary',
  offClass = 'bg-black/38',
  ios = platform() === 'ios',
}: ToggleProps & {
  /** Its colour when off. */ offClass?: string /** Looks so on every phone. */
  ios?: boolean
}) {
  const track = ios ? 'h-31 w-51' : 'h-14 w-34'
  const thumb = ios
    ? 'size-27 start-2 bg-white'
    : `size-20 -start-2 ${on ? 'bg-current' : 'bg-(--thumb,#fafafa)'}`
  const onClass = ios ? 'bg-current' : 'bg-(--track,color-mix(in_srgb,currentColor_50%,transparent))'
  const way = ios ? 'translate-x-[calc(var(--forward)*20px)]' : 'translate-x-[calc(var(--forward)*18px)]'
  return (
    <button
      type="button"
      role="switch"
      aria-checked={on}
      aria-label={label}
      class={`flex h-48 cursor-pointer items-center px-8 ${className}`}
      onClick={() => onChange(!on)}
    >
      <span class={`relative flex items-center rounded-full ${track}`}>
        <span class={`absolute inset-0 rounded-full transition ${on ? onClass : offClass}`} />
        <span class={`absolute rounded-full transition elevation-2 ${thumb} ${on ? way : ''}`} />
      </span>
    </button>
  )
}

interface ChipProps {
  chosen: boolean
  onChoose: () => void
  children: ComponentChildren
  /** Colours; `aria-pressed:` names those of a chosen chip. */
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
