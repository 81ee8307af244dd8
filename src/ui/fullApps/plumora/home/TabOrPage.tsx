import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useBackTo } from '@/toolkit/pages/BackGuard'
import { PageBar } from '../shared/PageBar'
import { PlumoraHome } from './PlumoraHome'

interface TabOrPageProps {
  title: string
  /** `true` for a page, which has its own app bar. The tabs share the app bar of `PlumoraHome`. */
  withAppBar: boolean
  /** Whether the system back button opens a new `PlumoraHome`, as the back arrow does, instead of closing the page. */
  guarded?: boolean
  children: ComponentChildren
}

/**
 * The layout of views that can be opened in two ways: as a tab of `PlumoraHome`, or as a page from the drawer. The back
 * arrow of the page opens a new `PlumoraHome`.
 */
export function TabOrPage({ title, withAppBar, guarded = true, children }: TabOrPageProps) {
  const goHome = useBackTo(() => <PlumoraHome />, guarded)
  return (
    <Screen appBar={withAppBar && <PageBar title={title} onBack={goHome} />}>
      <div
        class={`scroll-y size-full px-column-0 ${withAppBar ? 'pt-4 pb-[calc(4px+var(--bottom-inset))]' : 'pt-[calc(60px+var(--top-inset))] pb-4'}`}
      >
        {children}
      </div>
    </Screen>
  )
}
