import { BackButton } from '@/toolkit/controls/BackButton'
import { platform } from '@/toolkit/device/platform'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { SvgImg } from './SvgImg'

interface SalonAppBarProps {
  title: string
  /** Whether the bar is over a picture, which stays visible below the bar's wavy edge. Such a bar has no bell icon. */
  clear?: boolean
}

/** An app bar whose lower edge is a wave. The page's content scrolls out of view under it. */
export function SalonAppBar({ title, clear = false }: SalonAppBarProps) {
  useStatusBar('light', '--primary')
  return (
    <header class="edge-to-edge relative h-(--bar)">
      {!clear && <div class="absolute inset-0 bg-linear-to-t from-transparent to-background to-[12px]" />}
      <svg
        viewBox="0 0 900 160"
        preserveAspectRatio="none"
        aria-hidden="true"
        class={`absolute inset-0 size-full text-primary rtl:-scale-x-100 ${clear ? 'drop-shadow-[0_5px_5px_rgb(0_0_0/0.3)]' : 'drop-shadow-[0_5px_5px_var(--dark-shadow)]'}`}
      >
        <path fill="currentColor" d="M0 0v140q200 20 400-10 300-55 500-30V0z" />
      </svg>
      <div class="safe-sides relative flex h-full items-center px-15 text-white">
        {/* Only for iOS: Android has a system back button or gesture. */}
        {platform() === 'ios' && <BackButton class="-ms-12" />}
        <h1 class="title-large font-bold tracking-[1px]">{title}</h1>
      </div>
      {!clear && (
        <SvgImg name="notification" class="absolute end-[calc(20px+var(--end-inset))] bottom-10 size-26" />
      )}
    </header>
  )
}
