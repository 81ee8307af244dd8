import { useSignal } from '@preact/signals'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { Spinner } from '@/toolkit/controls/Spinner'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import { useStatusBar } from '@/toolkit/pages/statusBar'

/**
 * Shows a trade's payment page in a sandboxed iframe. The page has no access to the app, but it can show the user a
 * message: `parent.postMessage({ Toaster: 'Paid' }, '*')`.
 */
export function SellWebviewActivity({ address, coin }: { address: string; coin: string }) {
  useStatusBar('dark')
  const loading = useSignal(true)
  const frame = useRef<HTMLIFrameElement>(null)
  // In a layout effect, so that the listener is added before the web page loads, which may send a message at once.
  useLayoutEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      const text = source === frame.current?.contentWindow && data?.Toaster
      if (typeof text === 'string') showSnackBar(text)
    }
    addEventListener('message', hear)
    return () => removeEventListener('message', hear)
  }, [])
  return (
    <main class="relative size-full bg-white pt-(--top-inset)">
      <iframe
        ref={frame}
        src={address}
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
