import type { ComponentChildren } from 'preact'
import { IconButton } from '@/toolkit/controls/IconButton'

interface CornerButtonProps {
  label: string
  onTap: () => void
  children: ComponentChildren
}

/** A button in the upper corner that closes a page with a full-screen picture. */
export function CornerButton(props: CornerButtonProps) {
  return (
    <IconButton
      {...props}
      class="absolute! start-[calc(100vw/16-12px)] top-[max(calc(100dvh/15.9-12px),var(--top-inset))] text-white"
    />
  )
}
