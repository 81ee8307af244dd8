import type { ComponentChild } from 'preact'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'

interface MoreListTileUIProps {
  title: string
  /** If this is left out, the row isn't a button. */
  onTap?: () => void
  trailing?: ComponentChild
}

/** A row in a menu. */
export function MoreListTileUI({
  title,
  onTap,
  trailing = <ForwardIcon class="text-16 rtl:-scale-x-100" />,
}: MoreListTileUIProps) {
  const Tile = onTap ? 'button' : 'div'
  return (
    <Tile
      {...(onTap && { type: 'button', onClick: onTap })}
      class={`mx-auto flex h-56 w-full max-w-480 items-center justify-between border-b border-white/10 px-20 text-16 ${onTap ? 'ink' : ''}`}
    >
      {title}
      {trailing}
    </Tile>
  )
}
