import type { Signal } from '@preact/signals'

interface TagChipProps {
  tag: string
  chosen: Signal<string>
}

/** One option in a row of equally wide chips. The selected chip is orange. */
export function TagChip({ tag, chosen }: TagChipProps) {
  return (
    <button
      type="button"
      aria-pressed={tag === chosen.value}
      class="ink h-44 w-full rounded-10 border border-[#dedede] text-center text-15 font-medium text-quiet transition-colors aria-pressed:border-accent aria-pressed:bg-accent aria-pressed:text-white"
      onClick={() => {
        chosen.value = tag
      }}
    >
      {tag}
    </button>
  )
}
