import { type ComponentType, render } from 'preact'
import { useMemo } from 'preact/hooks'
import '@/app/app.css'
import '@/toolkit/componentClasses.css'
import './toolkit-pages.css'
import { startFocusRing } from '@/toolkit/pages/focusRing'
import { useBrowserBack } from '@/toolkit/pages/history'
import { Navigator } from '@/toolkit/pages/Navigator'
import { useNavigation } from '@/toolkit/pages/navigation'
import { type RouteTable, Stack } from '@/toolkit/pages/stack'
import { startTouch } from '@/toolkit/touch/start'
import { ActionCases } from './ActionCases'
import { AnchoredListCases } from './AnchoredListCases'
import { ControlCases } from './ControlCases'
import { DateCases } from './DateCases'
import { DeviceCases } from './DeviceCases'
import { FormCases } from './FormCases'
import { MediaCases } from './MediaCases'
import { MotionCases } from './MotionCases'
import { PageCases } from './PageCases'
import { PictureCases } from './PictureCases'
import { ProgressCases } from './ProgressCases'
import { PullCases } from './PullCases'
import { RowCases } from './RowCases'
import { StripCases } from './StripCases'
import { TabFrameCase } from './TabFrameCase'
import { TabPagesCase } from './TabPagesCase'
import { TextCases } from './TextCases'
import { ZoomCases } from './ZoomCases'

/** The test pages by their name in the URL: `toolkit.html#controls`. */
const pages: Record<string, { title: string; Cases: ComponentType }> = {
  pages: { title: 'Pages, dialogs, sheets, menus, messages', Cases: PageCases },
  motion: { title: 'Motion by a controller', Cases: MotionCases },
  controls: { title: 'Fields, choices, sliders, stars, pagers', Cases: ControlCases },
  forms: { title: 'A form and its messages', Cases: FormCases },
  anchoredList: { title: 'A list anchored to its field', Cases: AnchoredListCases },
  dates: { title: 'Calendars and wheels', Cases: DateCases },
  tabFrame: { title: 'Bottom tabs', Cases: () => <TabFrameCase /> },
  livingTabs: { title: 'Bottom tabs that live on', Cases: () => <TabFrameCase keepMounted /> },
  tabPages: { title: 'Tabs under a collapsing header', Cases: TabPagesCase },
  strips: { title: 'Scrolling strips in a pager', Cases: StripCases },
  rows: { title: 'Rows that slide away', Cases: RowCases },
  pulls: { title: 'Pull to refresh', Cases: PullCases },
  zoom: { title: 'A photograph to zoom into', Cases: ZoomCases },
  actions: { title: 'Buttons that press in, files and photos', Cases: ActionCases },
  progress: { title: 'Rings, bars, countdowns, dashes', Cases: ProgressCases },
  texts: { title: 'Long texts', Cases: TextCases },
  pictures: { title: 'Remote pictures, tinted icons, Lottie', Cases: PictureCases },
  media: { title: 'Sound and film', Cases: MediaCases },
  device: { title: 'Light and dark, languages, what lasts', Cases: DeviceCases },
}

/** The routes of the test pages, which show the toolkit's components to developers and to end-to-end tests. */
const routes: RouteTable = (name, args) => {
  const { Cases = Contents } = pages[name] ?? {}
  return { name, args, page: () => <Cases /> }
}

function Contents() {
  const navigation = useNavigation()
  return (
    <div class="scroll-y flex size-full flex-col items-start p-24">
      <h1 class="headline-small">Toolkit</h1>
      {Object.entries(pages).map(([name, { title }]) => (
        <button key={name} type="button" class="ink p-8 text-16" onClick={() => navigation.push(name)}>
          {title}
        </button>
      ))}
    </div>
  )
}

function ToolkitPages() {
  const stack = useMemo(() => {
    const name = location.hash.slice(1)
    return new Stack(routes, name ? [routes('/'), routes(name)] : [routes('/')], undefined, '/')
  }, [])
  useBrowserBack(stack, '/', (name) => stack.push(routes(name), stack.above('/')))
  return <Navigator stack={stack} />
}

startTouch()
startFocusRing()
render(<ToolkitPages />, document.getElementById('app') as HTMLElement)
