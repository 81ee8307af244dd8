import type { ComponentChildren } from 'preact'
import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import CheckIcon from '~icons/ic/baseline-check'
import { NewsAppBar } from '../shared/NewsAppBar'

interface ChoicePageProps {
  title: string
  options: readonly string[]
  selected: string
  onSelect: (option: string) => void
  /** Shown below the options. */
  children?: ComponentChildren
}

/** A page to select one of several options. The selection is lost when the page closes, even after a tap on "Save". */
export function ChoicePage({ title, options, selected, onSelect, children }: ChoicePageProps) {
  return (
    <Screen appBar={<NewsAppBar title={title} />} bottomBar={<Save />}>
      <div class="scroll-y flex size-full flex-col px-column-20 pt-20">
        {options.map((option, index) => (
          <div key={option} class="shrink-0">
            {index > 0 && <hr class="my-14.5 border-on-background" />}
            <PressButton
              class="relative flex w-full items-center text-16/24 font-bold text-black/50 before:absolute before:inset-x-0 before:-inset-y-12"
              onPress={() => onSelect(option)}
            >
              <span class="grow">{option}</span>
              {option === selected && <CheckIcon class="text-24 text-secondary" aria-label="Chosen" />}
            </PressButton>
          </div>
        ))}
        {children}
      </div>
    </Screen>
  )
}

const Save = () => (
  <div class="px-column-10 pt-10 pb-[calc(10px+var(--bottom-inset))]">
    <button
      type="button"
      class="ink title-medium w-full rounded-10 bg-primary py-15 text-center font-bold text-white"
    >
      Save
    </button>
  </div>
)
