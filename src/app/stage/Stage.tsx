import { useSignal } from '@preact/signals'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { nameTab } from '@/app/nameTab'
import { routeNameInUrl } from '@/toolkit/pages/history'
import { titleOf } from '@/ui/screens/home/catalogue'
import { Phone } from './Phone'
import './stage.css'

/** The page that desktop browsers show: a drawn phone that runs the app, with a title and a short introduction. */
export function Stage() {
  const iframe = useRef<HTMLIFrameElement>(null)
  const route = useSignal('')

  // Not `useEffect`, which could run after the app has sent its first message.
  useLayoutEffect(() => {
    const appWindow = iframe.current?.contentWindow
    if (!appWindow) return
    const syncWithApp = () => {
      history.replaceState({}, '', appWindow.location.href)
      route.value = routeNameInUrl(appWindow.location)
      nameTab(titleOf(route.value))
    }
    /** Whether the app has started. When it starts, its `replaceState` is wrapped below. */
    const hasAppStarted = () => Object.hasOwn(appWindow.history, 'replaceState')
    // The app sends a message about its status bar as soon as it starts. Its `load` event fires only after all pictures
    // have loaded.
    addEventListener('message', ({ source }) => {
      if (source !== appWindow || hasAppStarted()) return
      syncWithApp()
      // After each change of its pages, the app calls `replaceState` with the URL of the top page.
      const replaceState = appWindow.history.replaceState.bind(appWindow.history)
      appWindow.history.replaceState = (...args) => {
        replaceState(...args)
        syncWithApp()
      }
      appWindow.focus()
    })
    let typedHash = ''
    addEventListener('popstate', ({ state }) => {
      // Only a URL typed by the user adds a history entry without state. Go back from that entry, then open the URL in
      // the phone, which adds an entry of its own: with both entries, the user would have to go back twice to close the
      // page. If the app has not started yet, it just starts at that URL.
      const isTyped = !state
      if (isTyped && !hasAppStarted()) appWindow.location.replace(location.href)
      else if (isTyped) {
        typedHash = location.hash
        history.back()
      } else if (typedHash) {
        appWindow.location.hash = typedHash
        typedHash = ''
      }
    })
  }, [])

  return (
    // Keep the focus in the app, which handles the keys, when the user clicks beside the phone.
    <main class="stage" onMouseDown={(event) => event.preventDefault()}>
      <img class="logo" src="assets/images/quillon_logo.svg" alt="UI Kit" />
      <Introduction title={titleOf(route.value) ?? 'UI Kit Showcase'} />
      <Phone iframe={iframe} />
    </main>
  )
}

const Introduction = ({ title }: { title: string }) => (
  <section class="introduction">
    <h1 key={title}>{title}</h1>
    <p>Complete demo apps, animated screens, games and UI pieces, to try out as on a phone.</p>
    <p class="hint">
      <kbd>Esc</kbd> or the arrow beside the phone leads back.
    </p>
  </section>
)
