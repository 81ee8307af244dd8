import { useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'

/**
 * Shows sheets over a blurred page, which stays blurred while one sheet follows another. The page has to render `blur`
 * on top of its content.
 */
export function useBlurredSheets() {
  const navigation = useNavigation()
  const isOpen = useSignal(false)
  const show = async <Answer,>(label: string, content: () => ComponentChild, color = 'bg-secondary') => {
    isOpen.value = true
    const answer = await showSheet<Answer>(navigation, content, {
      tall: true,
      label,
      class: `rounded-t-50 ${color}`,
    })
    // If the caller shows the next sheet right away, `isOpen` is true again before the next frame, and the blur stays.
    isOpen.value = false
    return answer
  }
  const blur = (
    <div
      class="edge-to-edge pointer-events-none invisible absolute inset-0 z-2 bg-primary/30 opacity-0 backdrop-blur-[20px] transition-[opacity,visibility] duration-250 data-[open=true]:visible data-[open=true]:opacity-100"
      data-open={isOpen}
    />
  )
  return { show, blur }
}
