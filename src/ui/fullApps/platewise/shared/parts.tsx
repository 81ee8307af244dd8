import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { PressButton } from '@/toolkit/controls/PressButton'
import { AppBar } from '@/toolkit/controls/Screen'
import StarIcon from '~icons/ic/baseline-star'

/** The white title bar of most pages, with a back button. */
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
  /** These classes replace the default `h-67`, so they have to include a height. */
  class?: string
}

/** The main button of a page: a yellow pill. */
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

/** A bar with the page's main button, pinned below the scrolling content, which fades out towards the bar. */
export function ButtonBar({ children }: { children: ComponentChildren }) {
  return <div class="melts-away bg-background px-16 pt-4 pb-[calc(16px+var(--bottom-inset))]">{children}</div>
}

/** A few words in small type on a cream background, over a picture or below a name. */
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
