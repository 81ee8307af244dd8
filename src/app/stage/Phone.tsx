import { useSignal } from '@preact/signals'
import type { RefObject } from 'preact'
import { useLayoutEffect, useMemo } from 'preact/hooks'
import BackIcon from '~icons/ic/baseline-arrow-back'
import { StatusBar, type StatusBarProps } from './StatusBar'

/** px of the drawn phone with its case. */
const PHONE = { width: 440, height: 943 }

/** The drawn phone with the app in its screen, as large as the window allows, and the control for back. */
export function Phone({ frame }: { frame: RefObject<HTMLIFrameElement | null> }) {
  // The window's address follows the app from now on.
  const opened = useMemo(() => location.href, [])
  const scale = useSignal(fittingScale())
  const statusBar = useSignal<StatusBarProps>({ icons: 'dark', hidden: false })

  /** Escape is the app's own key for back. */
  const goBack = () =>
    frame.current?.contentWindow?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }))

  useLayoutEffect(() => {
    addEventListener('resize', () => {
      scale.value = fittingScale()
      // The drawn phone may have come or gone without a change of the frame's size.
      frame.current?.contentWindow?.dispatchEvent(new Event('resize'))
    })
    addEventListener('keydown', ({ key, repeat }) => {
      if (key === 'Escape' && !repeat) goBack()
    })
    addEventListener('message', ({ source, data }) => {
      if (source === frame.current?.contentWindow && data.statusBar) statusBar.value = data.statusBar
    })
  }, [])

  return (
    <div class="place" style={`--scale:${scale.value}`}>
      <button type="button" class="back" aria-label="Back" onClick={goBack}>
        <BackIcon />
      </button>
      <div class="phone">
        <div class="screen">
          <iframe ref={frame} name="stage" src={opened} title="The app" />
          <StatusBar {...statusBar.value} />
        </div>
      </div>
    </div>
  )
}

/** What stays free above and below it shrinks faster than the window: whoever zooms in gets larger letters. */
const fittingScale = () =>
  Math.min(1, (innerHeight * 0.88 + 40) / PHONE.height, (innerWidth * 0.5) / PHONE.width)
