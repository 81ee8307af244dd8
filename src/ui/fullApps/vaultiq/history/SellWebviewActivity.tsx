import { useSignal } from '@preact/signals'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { Spinner } from '@/toolkit/controls/Spinner'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import { useStatusBar } from '@/toolkit/pages/statusBar'

/**
 * Shows a trade's payment page in a sandboxed iframe. The page has no access to the app, but it can show the user a
 * message: `parent.postMessage({ Toaster: 'Paid' }, '*')`.
 */
export function SellWebviewActivity({ url, coin }: { url: string; coin: string }) {
  useStatusBar('dark')
  const loading = useSignal(true)
  const iframe = useRef<HTMLIFrameElement>(null)
  // In a layout effect, so that the listener is added before the web page loads, which may send a message at once.
  useLayoutEffect(() => {
    const onMessage = ({ source, data }: MessageEvent) => {
      const message = source === iframe.current?.contentWindow && data?.Toaster
      if (typeof message === 'string') showSnackBar(message)
    }
    addEventListener('message', onMessage)
    return () => removeEventListener('message', onMessage)
  }, [])
  return (
    <main class="relative size-full bg-white pt-(--top-inset)">
      <iframe
        ref={iframe}
        src={url}
        title={coin}
        sandbox="allow-scripts allow-forms"
        class="size-full border-0"
        onLoad={() => {
          loading.value = false
        }}
      />
      {loading.value && <Spinner class="absolute inset-0 m-auto size-36 text-primary" />}
    </main>
  )
}
