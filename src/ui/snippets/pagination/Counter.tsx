import { ActionButton } from './ActionButton'
import { boxShadow } from './boxShadow'

interface CounterProps {
  count: number
  currentIndex: number
  onTap: (index: number) => void
}

export function Counter({ count, currentIndex, onTap }: CounterProps) {
  const page = `0${currentIndex + 1}`
  const round = `size-60 rounded-full bg-background ${boxShadow}`
  return (
    <div class="flex items-center justify-between font-medium text-primary">
      <ActionButton
        label="Previous page"
        icon="ic_previous"
        class={round}
        iconClass="size-20"
        onTap={() => currentIndex > 0 && onTap(currentIndex - 1)}
      />
      <span class="text-20">{page}</span>
      <ActionButton
        label="Next page"
        icon="ic_next"
        class={round}
        iconClass="size-20"
        onTap={() => currentIndex < count - 1 && onTap(currentIndex + 1)}
      />
      <div class={`flex h-70 items-center rounded-7 bg-background px-20 ${boxShadow}`}>
        <span class="text-25">{page}</span>
        <span class="mx-14 h-full w-2 bg-secondary" />
        <span class="font-normal text-black/87">{count}</span>
      </div>
    </div>
  )
}
