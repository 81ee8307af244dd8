import { useSignal } from '@preact/signals'
import type { RefObject } from 'preact'
import { useLayoutEffect, useMemo } from 'preact/hooks'
import BackIcon from '~icons/ic/baseline-arrow-back'
import { StatusBar, type StatusBarProps } from './StatusBar'

/** Size in px of the drawn phone, including its case. */
const PHONE = { width: 440, height: 943 }

/** The drawn phone with the app on its screen, as large as the window allows, and a back button beside it. */
export function Phone({ iframe }: { iframe: RefObject<HTMLIFrameElement | null> }) {
  // Read only once, since the window's URL is later updated whenever the app's URL changes.
  const initialUrl = useMemo(() => location.href, [])
  const scale = useSignal(fittingScale())
  const statusBar = useSignal<StatusBarProps>({ icons: 'dark', hidden: false })

  /** Sends the app the Escape key, which it treats as back. */
  const goBack = () =>
    iframe.current?.contentWindow?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }))

  useLayoutEffect(() => {
    addEventListener('resize', () => {
      scale.value = fittingScale()
      // Notify the app even if the iframe keeps its size: the drawn phone around it may have appeared or disappeared.
      iframe.current?.contentWindow?.dispatchEvent(new Event('resize'))
    })
    addEventListener('keydown', ({ key, repeat }) => {
      if (key === 'Escape' && !repeat) goBack()
    })
    addEventListener('message', ({ source, data }) => {
      if (source === iframe.current?.contentWindow && data.statusBar) statusBar.value = data.statusBar
    })
  }, [])

  return (
    <div class="place" style={`--scale:${scale.value}`}>
      <button type="button" class="back" aria-label="Back" onClick={goBack}>
        <BackIcon />
      </button>
      <div class="phone">
        <div class="screen">
          <iframe ref={iframe} name="stage" src={initialUrl} title="The app" />
          <StatusBar {...statusBar.value} />
        </div>
      </div>
    </div>
  )
}

/**
 * Returns the scale at which the phone fits the window. The fixed 40 px make the phone and its text larger when the
 * user zooms in: without them, the phone would always fill the same share of the window's height.
 */
const fittingScale = () =>
  Math.min(1, (innerHeight * 0.88 + 40) / PHONE.height, (innerWidth * 0.5) / PHONE.width)
