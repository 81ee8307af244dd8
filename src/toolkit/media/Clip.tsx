import { useLayoutEffect, useRef } from 'preact/hooks'
import type { useClip } from './player'

/** Shows a clip's video: `const clip = useClip('assets/…/sea.mp4')`, `<Clip player={clip} class="w-full" />`. */
export function Clip({ player, class: className }: { player: ReturnType<typeof useClip>; class: string }) {
  const { element } = player
  const container = useRef<HTMLSpanElement>(null)
  useLayoutEffect(() => container.current?.append(element), [element])
  useLayoutEffect(() => {
    element.className = className
  }, [element, className])
  return <span ref={container} class="contents" />
}
