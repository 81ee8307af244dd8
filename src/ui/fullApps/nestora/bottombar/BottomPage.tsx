import type { ComponentChild } from 'preact'
import type { Navigation } from '@/toolkit/pages/navigation'
import { KavriSetting } from '../account/KavriSetting'
import { KavriHomeScreen } from '../home/KavriHomeScreen'
import { KavriFavorite } from '../listings/KavriFavorite'
import { KavriMessage } from '../messages/KavriMessage'
import { HeartBeatAppBar } from './HeartBeatAppBar'
import type { Tab } from './heartBeat'

const defaultPages: Record<Tab, () => ComponentChild> = {
  1: () => <KavriHomeScreen />,
  2: () => <KavriFavorite />,
  3: () => <KavriMessage />,
  4: () => <KavriSetting />,
}

export interface BottomPageProps {
  /** The tab that is highlighted at first. The heartbeat animation then moves the highlight to `to`, the page's tab. */
  from: Tab
  to: Tab
}

/**
 * A tab's page with the floating tab bar. Selecting a tab opens its page on top of this one, so that going back returns
 * to the previous tab.
 */
export function BottomPage({ from, to }: BottomPageProps) {
  return (
    <div class="relative size-full border-x-0">
      {defaultPages[to]()}
      <HeartBeatAppBar from={from} to={to} />
    </div>
  )
}

const home = () => <BottomPage from={1} to={1} />
export const goHome = (navigation: Navigation) => navigation.replace(home)
/** Opens the home tab and closes all other pages, even the catalogue. Going back then opens the catalogue anew. */
export const startAtHome = (navigation: Navigation) => navigation.replaceAbove('', home)
