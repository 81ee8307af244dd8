import { useSignal } from '@preact/signals'
import type { ComponentType } from 'preact'
import { useMemo } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { Spinner } from '@/toolkit/controls/Spinner'
import { useUpdatePageName } from '@/toolkit/pages/pageName'
import type { RouteTable } from '@/toolkit/pages/stack'
import { HomeScreen } from '@/ui/screens/home/HomeScreen'
import { nameOf } from './nameOf'

export const HOME = '/'

/** Maximum time in ms that a page waits for its demo's code. After that, it slides in with a spinner. */
const MAX_CODE_DELAY_MS = 400

/** Returns the route that a name opens: the catalogue or a demo. An unknown name opens an empty page. */
export const onGenerateRoute: RouteTable = (name, args) => {
  if (name === HOME) return { name, args, skin: 'catalogue', page: () => <HomeScreen /> }
  const timeout = new Promise((resolve) => setTimeout(resolve, MAX_CODE_DELAY_MS))
  return {
    name,
    args,
    skin: nameOf(name),
    // If the code fails to load, the page still opens and shows an error message.
    ready: Promise.race([loadDemo(name), timeout]).catch(() => {}),
    page: () => <DemoPage name={name} />,
  }
}

const loadedViews = new Map<string, ComponentType>()

async function loadDemo(name: string) {
  const known = loadedViews.get(name)
  if (known) return known
  // Load the demo's code and `componentClasses.css` in parallel. The CSS file is requested first, so that it precedes
  // the demo's own style sheet, which has to override it.
  const [module = {}] = await Promise.all([
    import('./demos').then(({ demos }) => (Object.hasOwn(demos, name) ? demos[name]?.() : undefined)),
    import('@/toolkit/componentClasses.css'),
  ])
  const [view = () => null] = Object.values(module)
  loadedViews.set(name, view)
  return view
}

function DemoPage({ name }: { name: string }) {
  const phase = useSignal<'loading' | 'ready' | 'failed'>(loadedViews.has(name) ? 'ready' : 'loading')
  useMemo(() => {
    if (phase.peek() === 'ready') return
    const end = (outcome: 'ready' | 'failed') => () => {
      phase.value = outcome
    }
    loadDemo(name).then(end('ready'), end('failed'))
  }, [])
  useUpdatePageName(phase.value)
  const View = loadedViews.get(name)
  if (phase.value === 'ready' && View) return <View />
  return phase.value === 'failed' ? <NotLoaded /> : <Loading />
}

const Loading = () => (
  <div class="flex size-full items-center justify-center text-primary" data-loading>
    <Spinner />
  </div>
)

function NotLoaded() {
  return (
    <div data-misses-code class="flex size-full flex-col pt-(--top-inset)">
      <BackButton class="m-4" />
      <p data-says-offline class="m-auto px-40 pb-80 text-center text-16">
        This demo could not be loaded. Check your connection and open it again.
      </p>
    </div>
  )
}
