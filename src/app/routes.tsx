import { useSignal } from '@preact/signals'
import type { ComponentType } from 'preact'
import { useMemo } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { ProgressRing } from '@/toolkit/controls/ProgressRing'
import type { RouteTable } from '@/toolkit/pages/stack'
import { ComingSoonScreen } from '@/ui/screens/home/ComingSoonScreen'
import { fullApps } from '@/ui/screens/home/catalogue'
import { HomeScreen } from '@/ui/screens/home/HomeScreen'
import { type Demo, demos, nameOf } from './demos'

export const HOME = '/'

/** ms that a page waits for its demo's code before it slides in without it. */
const PATIENCE = 400

/** What a name opens; one that nobody knows opens an empty page. */
export const onGenerateRoute: RouteTable = (name, args) => {
  if (name === HOME) return { name, args, page: () => <HomeScreen /> }
  const demo = demos[name]
  const toCome = !demo && fullApps.find((app) => app.route === name)
  if (toCome) return { name, args, page: () => <ComingSoonScreen app={toCome} /> }
  if (!demo) return { name, args, page: () => null }
  const patience = new Promise((end) => setTimeout(end, PATIENCE))
  return {
    name,
    args,
    skin: nameOf(name),
    // Without a connection the page comes all the same, to say so.
    ready: Promise.race([loadDemo(demo), patience]).catch(() => {}),
    page: () => <DemoPage demo={demo} />,
  }
}

const loaded = new Map<Demo, ComponentType>()

async function loadDemo(demo: Demo) {
  const view = loaded.get(demo) ?? (await demo.load())
  loaded.set(demo, view)
  return view
}

function DemoPage({ demo }: { demo: Demo }) {
  const phase = useSignal<'loading' | 'ready' | 'failed'>(loaded.has(demo) ? 'ready' : 'loading')
  useMemo(() => {
    if (phase.peek() === 'ready') return
    const end = (outcome: 'ready' | 'failed') => () => {
      phase.value = outcome
    }
    loadDemo(demo).then(end('ready'), end('failed'))
  }, [])
  const View = loaded.get(demo)
  if (phase.value === 'ready' && View) return <View />
  return phase.value === 'failed' ? <NotLoaded /> : <Loading />
}

const Loading = () => (
  <div class="flex size-full items-center justify-center text-primary" data-loading>
    <ProgressRing />
  </div>
)

function NotLoaded() {
  return (
    <div class="flex size-full flex-col pt-(--top-inset)">
      <BackButton class="m-4" />
      <p data-says-offline class="m-auto px-40 pb-80 text-center text-16">
        This demo could not be loaded. Check your connection and open it again.
      </p>
    </div>
  )
}
