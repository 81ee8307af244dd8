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
  /** The tab that the bar shows at first, and the one that its trace then runs to: the page's own. */
  from: Tab
  to: Tab
}

/** A tab with the floating bar. Each change of tab opens one more, so that back walks through them. */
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
/** Not even the catalogue stays below it. */
export const startAtHome = (navigation: Navigation) => navigation.pushAbove('', home)
