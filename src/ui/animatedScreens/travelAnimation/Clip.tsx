import { useLayoutEffect, useRef } from 'preact/hooks'
import type { VideoController } from './videoController'

/** Shows a clip all over the element around it. */
export function Clip({ controller }: { controller: VideoController }) {
  const frame = useRef<HTMLSpanElement>(null)
  useLayoutEffect(() => frame.current?.append(controller.element), [])
  return <span ref={frame} class="absolute inset-0" />
}
