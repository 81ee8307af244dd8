import { useSignal } from '@preact/signals'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { nameTab } from '@/app/nameTab'
import { routeNameInUrl } from '@/toolkit/pages/history'
import { titleOf } from '@/ui/screens/home/catalogue'
import { Phone } from './Phone'
import './stage.css'

/** The page that desktop browsers show: a drawn phone that runs the app, with a title and a short introduction. */
export function Stage() {
  const frame = useRef<HTMLIFrameElement>(null)
  const route = useSignal('')

  // `useEffect` could run after the app's first message.
  useLayoutEffect(() => {
    const phone = frame.current?.contentWindow
    if (!phone) return
    const follow = () => {
      history.replaceState({}, '', phone.location.href)
      route.value = routeNameInUrl(phone.location)
      nameTab(titleOf(route.value))
    }
    /** Whether the app has started: from then on, its `replaceState` is wrapped. */
    const isFollowed = () => Object.hasOwn(phone.history, 'replaceState')
    // The app sends a message about its status bar as soon as it starts. Its `load` event would wait for the pictures.
    addEventListener('message', ({ source }) => {
      if (source !== phone || isFollowed()) return
      follow()
      // After each change of its pages, the app calls `replaceState` with the URL of the top page.
      const rename = phone.history.replaceState.bind(phone.history)
      phone.history.replaceState = (...address) => {
        rename(...address)
        follow()
      }
      phone.focus()
    })
    let typed = ''
    addEventListener('popstate', ({ state }) => {
      // Only a URL typed by the user has no state. It is opened in the phone instead of the window, so that back closes
      // one page, not first the window's history entry and then the phone's. If the app has not started yet, it just
      // starts at that URL.
      const isTyped = !state
      if (isTyped && !isFollowed()) phone.location.replace(location.href)
      else if (isTyped) {
        typed = location.hash
        history.back()
      } else if (typed) {
        phone.location.hash = typed
        typed = ''
      }
    })
  }, [])

  return (
    // A click beside the phone doesn't take the focus from the app, which handles the keys.
    <main class="stage" onMouseDown={(event) => event.preventDefault()}>
      <img class="logo" src="assets/images/quillon_logo.svg" alt="UI Kit" />
      <Introduction title={titleOf(route.value) ?? 'UI Kit Showcase'} />
      <Phone frame={frame} />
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
