import type { ComponentProps } from 'preact'
import DownloadIcon from '~icons/ic/sharp-download'

export function DownloadTabButton({ children, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink flex h-[6.5dvh] min-h-41 w-[42%] items-center rounded-10 bg-linear-to-r from-[#defe81] to-[#defe81]/80 text-16 text-black [--ink:#a2e005] [--ink-opacity:0.6]"
      {...props}
    >
      <span class="grow text-center">{children}</span>
      <span class="flex h-full w-[12vw] items-center justify-center bg-[#a2e005] text-20">
        <DownloadIcon />
      </span>
    </button>
  )
}
