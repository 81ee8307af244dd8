import { useSignal } from '@preact/signals'
import { PullToRefresh } from '@/toolkit/controls/PullToRefresh'
import { useWait } from '@/toolkit/motion/wait'
import { CaseButton } from './Cases'

/** A list that is refreshed by pulling it down, even while it is empty. */
export function PullCases() {
  const refreshes = useSignal(0)
  const loaves = useSignal(30)
  const wait = useWait()
  const refresh = async () => {
    await wait(1000)
    refreshes.value++
    loaves.value = 30
  }
  return (
    <div class="scroll-y size-full bg-background">
      <PullToRefresh onRefresh={refresh} class="space-y-16 p-16">
        <p>Refreshed: {refreshes}</p>
        <CaseButton onTap={() => (loaves.value = 0)}>Empty the list</CaseButton>
        {Array.from({ length: loaves.value }, (_, loaf) => (
          <p key={loaf}>Loaf {loaf + 1}</p>
        ))}
      </PullToRefresh>
    </div>
  )
}
