import { useSignal } from '@preact/signals'
import { hurricane } from '../shared/articles'
import { ChoicePage } from './ChoicePage'

const sizes = { Big: 'text-22/33', Medium: 'text-16/24', Small: 'text-12/18' } as const
type Size = keyof typeof sizes

export function TextSizePage() {
  const selectedSize = useSignal<Size>('Medium')
  /** Classes of the preview text. Until the user taps a size, the line height is smaller than that of "Medium". */
  const previewStyle = useSignal('text-16/16')
  return (
    <ChoicePage
      title="Text Size"
      options={Object.keys(sizes)}
      selected={selectedSize.value}
      onSelect={(option) => {
        selectedSize.value = option as Size
        previewStyle.value = sizes[option as Size]
      }}
    >
      <div class="mx-12 my-10 mt-24 flex min-h-180 grow items-center justify-center rounded-20 bg-secondary px-12 py-10">
        <p class={`text-center font-bold tracking-[0.5px] text-white ${previewStyle.value}`}>
          {hurricane.desc}
        </p>
      </div>
    </ChoicePage>
  )
}
