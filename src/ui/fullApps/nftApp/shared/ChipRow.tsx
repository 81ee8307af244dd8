import { useSignal } from '@preact/signals'

/** Four chips with the same text, one of which is selected. */
export function ChipRow({ text }: { text: string }) {
  const selectedIndex = useSignal(0)
  return (
    <div class="scroll-x flex gap-20 px-(--side) py-20">
      {[0, 1, 2, 3].map((index) => (
        <button
          key={index}
          type="button"
          aria-pressed={index === selectedIndex.value}
          class="ink card shrink-0 rounded-8 p-10 font-medium transition-colors aria-pressed:bg-accent aria-pressed:text-white"
          onClick={() => {
            selectedIndex.value = index
          }}
        >
          {text}
        </button>
      ))}
    </div>
  )
}
