import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { PressButton } from '@/toolkit/controls/PressButton'
import { AppBar } from '@/toolkit/controls/Screen'
import StarIcon from '~icons/ic/baseline-star'

/** The white bar of the app's pages; its arrow closes the page. */
export function PageBar({ title }: { title: string }) {
  return (
    <AppBar
      class="rounded-b-14 bg-white text-primary shadow-[0_2px_6px_#ffe8b7] [&>div]:h-67"
      leading={<BackButton />}
      title={title}
    />
  )
}

interface MainButtonProps {
  onPress: () => void
  children: ComponentChildren
  /** Its place, and another height than the usual one. */
  class?: string
}

/** The sunny pill that leads on. */
export function MainButton({ onPress, children, class: className = 'h-67' }: MainButtonProps) {
  return (
    <PressButton
      class={`sunny mx-auto flex w-full max-w-480 shrink-0 items-center justify-center rounded-full font-poppins text-17 font-bold shadow-[0_3px_10px_4px_#00000029] ${className}`}
      onPress={onPress}
    >
      {children}
    </PressButton>
  )
}

/** Holds a page's main button below what scrolls, which fades away under it. */
export function ButtonBar({ children }: { children: ComponentChildren }) {
  return <div class="melts-away bg-background px-16 pt-4 pb-[calc(16px+var(--bottom-inset))]">{children}</div>
}

/** A few small words on cream, over a picture's corner or under a name. */
export function Badge({ children, class: className = '' }: { children: ComponentChildren; class?: string }) {
  return (
    <span
      class={`inline-flex h-26 items-center gap-4 bg-secondary px-10 text-12 font-medium text-primary ${className}`}
    >
      {children}
    </span>
  )
}

interface RatingBadgeProps {
  of: { rating: string; ratingCount: number }
  class?: string
}

export function RatingBadge({ of: { rating, ratingCount }, class: className }: RatingBadgeProps) {
  return (
    <Badge class={className}>
      <StarIcon class="text-15" /> {rating} ({ratingCount})
    </Badge>
  )
}
