import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useBackTo } from '@/toolkit/pages/BackGuard'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import BackIcon from '~icons/ic/baseline-arrow-back-ios-new'
import { HomePage } from '../home/HomePage'

interface PageProps {
  title: string
  /** Whether going back opens a new home page instead of returning to the previous page. */
  backToHome?: boolean
  /** Classes of the white sheet that contains `children`. */
  class?: string
  children: ComponentChildren
}

/** The layout of most pages in this demo: a title on yellow, and a white sheet that scrolls if necessary. */
export function Page({ title, backToHome = false, class: className = '', children }: PageProps) {
  const goHome = useBackTo(() => <HomePage />, backToHome)
  return (
    <Screen
      class="bg-primary"
      appBar={<PreferredSizeAppBar title={title} onBack={backToHome ? goHome : undefined} />}
    >
      {/* On small phones, `scroll-padding` keeps focused fields above the main button, which overlaps the sheet. */}
      <main
        class={`corner scroll-y edge-to-edge safe-sides h-full bg-white short:has-[input]:scroll-pb-[calc(90px+var(--bottom-inset))] ${className}`}
      >
        {children}
      </main>
    </Screen>
  )
}

function PreferredSizeAppBar({ title, onBack }: { title: string; onBack?: () => void }) {
  useStatusBar('dark', '--primary')
  return (
    <header class="flex h-[15dvh] min-h-[calc(56px+var(--top-inset))] items-center px-[calc(5vw-9px)] pt-(--top-inset)">
      <RoundBackButton onTap={onBack} />
      <h1 class="grow pe-48 text-center text-18 font-semibold text-on-primary">{title}</h1>
    </header>
  )
}

/** A small round back button in a touch area of 48 px. Closes its page, or calls `onTap` instead if given. */
export function RoundBackButton({ onTap, class: className = '' }: { onTap?: () => void; class?: string }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      aria-label="Back"
      class={`dims flex size-48 shrink-0 items-center justify-center ${className}`}
      onClick={onTap ?? (() => navigation.pop())}
    >
      <span class="flex size-30 items-center justify-center rounded-full bg-white text-16 text-on-primary elevation-3">
        <BackIcon class="rtl:-scale-x-100" />
      </span>
    </button>
  )
}
