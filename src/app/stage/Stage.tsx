import { useSignal } from '@preact/signals'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { nameTab } from '@/app/nameTab'
import { nameInAddress } from '@/toolkit/pages/history'
import { titleOf } from '@/ui/screens/home/catalogue'
import { Phone } from './Phone'
import './stage.css'

/** What a desktop shows at the app's address: a phone that runs the app, and what there is to know about it. */
export function Stage() {
  const frame = useRef<HTMLIFrameElement>(null)
  const route = useSignal('')

  // An effect might come later than what the phone tells.
  useLayoutEffect(() => {
    const phone = frame.current?.contentWindow
    if (!phone) return
    const follow = () => {
      history.replaceState({}, '', phone.location.href)
      route.value = nameInAddress(phone.location)
      nameTab(titleOf(route.value))
    }
    /** From the moment that the app has started. */
    const isFollowed = () => Object.hasOwn(phone.history, 'replaceState')
    // The app tells of its status bar as it starts; its `load` waits for the pictures.
    addEventListener('message', ({ source }) => {
      if (source !== phone || isFollowed()) return
      follow()
      // The app ends each change of its pages by naming the one on top in its address.
      const rename = phone.history.replaceState.bind(phone.history)
      phone.history.replaceState = (...address) => {
        rename(...address)
        follow()
      }
      phone.focus()
    })
    let typed = ''
    addEventListener('popstate', ({ state }) => {
      // Only an address that the user has typed comes without a state. The phone opens it, so that back closes one
      // page, not first the window's entry and then the phone's. One that has yet to start just starts there.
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
    // What stands around the phone takes no focus from it by a click: the keys are the app's.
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
