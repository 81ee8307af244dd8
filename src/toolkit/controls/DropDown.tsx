import type { Signal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useRef } from 'preact/hooks'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showMenu } from '@/toolkit/pages/overlays'
import ArrowIcon from '~icons/ic/baseline-arrow-drop-down'

interface DropDownProps<Choice extends string> {
  choices: readonly Choice[]
  /** Renders a choice. By default, it is shown as plain text. */
  label?: (choice: Choice) => ComponentChild
  chosen: Signal<Choice> | Signal<Choice | undefined>
  /** Shown until something is chosen. */
  hint: string
  /** Shown instead of the arrow. */
  icon?: ComponentChild
  class?: string
  menuClass?: string
}

/** A button that shows the selected choice. A tap opens a menu of all choices over it. */
export function DropDown<Choice extends string>({
  choices,
  label = (choice) => choice,
  chosen,
  hint,
  icon = <ArrowIcon class="shrink-0 text-24" />,
  menuClass,
  ...props
}: DropDownProps<Choice>) {
  const navigation = useNavigation()
  const button = useRef<HTMLButtonElement>(null)
  const shownChoice = choices.find((choice) => choice === chosen.value)
  const open = async () => {
    if (!button.current) return
    const items = choices.map((value) => ({ value, label: label(value) }))
    const choice = await showMenu(navigation, button.current, items, {
      chosen: shownChoice,
      class: menuClass,
      label: hint,
    })
    if (choice !== undefined) chosen.value = choice
  }
  return (
    <button
      ref={button}
      type="button"
      aria-haspopup="menu"
      class={`flex items-center ${props.class ?? ''}`}
      onClick={open}
    >
      <span class={`grow truncate ${shownChoice === undefined ? 'text-grey' : ''}`}>
        {shownChoice === undefined ? hint : label(shownChoice)}
      </span>
      {icon}
    </button>
  )
}
