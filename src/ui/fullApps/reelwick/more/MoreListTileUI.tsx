import type { ComponentChild } from 'preact'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'

interface MoreListTileUIProps {
  title: string
  /** Without it the tile is only to be read. */
  onTap?: () => void
  trailing?: ComponentChild
}

/** A line of a menu. */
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
