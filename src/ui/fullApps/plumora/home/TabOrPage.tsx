import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useBackTo } from '@/toolkit/pages/BackGuard'
import { PageBar } from '../shared/PageBar'
import { PlumoraHome } from './PlumoraHome'

interface TabOrPageProps {
  title: string
  /** True for a page of its own; a tab leaves the bar to the frame, which lies over it. */
  withAppBar: boolean
  /** Whether the phone's back, too, leads to a fresh frame. */
  guarded?: boolean
  children: ComponentChildren
}

/** What stands both in the home frame and behind the drawer. Its arrow leads to a fresh home frame. */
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
