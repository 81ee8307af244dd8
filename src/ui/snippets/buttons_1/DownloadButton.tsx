import type { ComponentProps } from 'preact'
import DownloadIcon from '~icons/ic/sharp-download'

export function DownloadButton({ children, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink flex h-[6.5dvh] min-h-41 w-[42%] items-center justify-center gap-[2vw] rounded-10 bg-[#41b6f1] text-16 text-white"
      {...props}
    >
      {children}
      <DownloadIcon class="text-20" />
    </button>
  )
}
