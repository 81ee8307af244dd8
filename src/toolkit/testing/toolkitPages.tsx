import { render } from 'preact'
import { useMemo } from 'preact/hooks'
import '@/app/app.css'
import '@/toolkit/pieces.css'
import './toolkit-pages.css'
import { startFocusRing } from '@/toolkit/pages/focusRing'
import { useBrowserBack } from '@/toolkit/pages/history'
import { Navigator } from '@/toolkit/pages/Navigator'
import { useNavigation } from '@/toolkit/pages/navigation'
import { type RouteTable, Stack } from '@/toolkit/pages/stack'
import { startDoubleTapGuard } from '@/toolkit/touch/doubleTap'
import { startInk } from '@/toolkit/touch/ink'
import { startMouseScroll } from '@/toolkit/touch/mouse'
import { ActionCases } from './ActionCases'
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
import { TiedListCases } from './TiedListCases'
import { ZoomCases } from './ZoomCases'

const pages = {
  pages: PageCases,
  motion: MotionCases,
  controls: ControlCases,
  forms: FormCases,
  pictures: PictureCases,
  tabFrame: TabFrameCase,
  livingTabs: () => <TabFrameCase livesOn />,
  tabPages: TabPagesCase,
  actions: ActionCases,
  dates: DateCases,
  progress: ProgressCases,
  media: MediaCases,
  strips: StripCases,
  texts: TextCases,
  device: DeviceCases,
  rows: RowCases,
  pulls: PullCases,
  tiedList: TiedListCases,
  zoom: ZoomCases,
}

/** Every piece of the toolkit on a bare page, for the eye and for the tests. */
const routes: RouteTable = (name, args) => {
  const Cases = pages[name as keyof typeof pages]
  return { name, args, page: () => (Cases ? <Cases /> : <Contents />) }
}

function Contents() {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col items-start gap-8 p-24">
      <h1 class="headline-small">Toolkit</h1>
      {Object.keys(pages).map((name) => (
        <button key={name} type="button" class="ink p-8 text-16" onClick={() => navigation.push(name)}>
          {name}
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

startDoubleTapGuard()
startInk()
startMouseScroll()
startFocusRing()
render(<ToolkitPages />, document.getElementById('app') as HTMLElement)
