import type { ComponentChild } from 'preact'
import { useRef } from 'preact/hooks'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showMenu } from '@/toolkit/pages/overlays'
import ArrowIcon from '~icons/ic/baseline-arrow-drop-down'

interface DropDownProps<Choice> {
  choices: readonly { value: Choice; label: ComponentChild }[]
  chosen: Choice | undefined
  onChoose: (value: Choice) => void
  /** Shown until something is chosen. */
  hint: string
  /** In place of the arrow. */
  icon?: ComponentChild
  class?: string
  menuClass?: string
}

/** One of a few choices, opened in place. */
export function DropDown<Choice>({
  choices,
  chosen,
  onChoose,
  hint,
  icon = <ArrowIcon class="shrink-0 text-24" />,
  menuClass,
  ...props
}: DropDownProps<Choice>) {
  const navigation = useNavigation()
  const button = useRef<HTMLButtonElement>(null)
  const shown = choices.find(({ value }) => value === chosen)
  const open = async () => {
    if (!button.current) return
    const choice = await showMenu(navigation, button.current, choices, { class: menuClass, label: hint })
    if (choice !== undefined) onChoose(choice)
  }
  return (
    <button
      ref={button}
      type="button"
      aria-haspopup="menu"
      class={`flex items-center ${props.class ?? ''}`}
      onClick={open}
    >
      <span class={`grow truncate ${shown ? '' : 'text-grey'}`}>{shown?.label ?? hint}</span>
      {icon}
    </button>
  )
}
