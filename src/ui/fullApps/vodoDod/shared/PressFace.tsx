import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { heavyImpact, vibrate } from '@/toolkit/device/haptics'
import { useController } from '@/toolkit/motion/controller'
import { cubic } from '@/toolkit/motion/curves'
import { followFinger } from '@/toolkit/touch/finger'

/** How far a face goes down, right and below; a percentage is a share of its own size. */
export type PressOffset = readonly [x: string, y: string]

interface PressFaceProps {
  pressOffset: PressOffset
  /** Happens once the face is up again. */
  onPressed?: () => void
  /** For a face without a text. */
  label?: string
  class?: string
  color: string
  children: ComponentChildren
}

const easeInQuad = cubic(0.55, 0.085, 0.68, 0.53)

/** The upper side of a slab: it sinks under the finger and comes up when that leaves. Sliding off lets go of it. */
export function PressFace({ pressOffset: [x, y], onPressed, label, color, ...props }: PressFaceProps) {
  const sunk = useController(120)
  const press = useRef({ slidOff: false, knocked: false })
  const style = useComputed(() => {
    const depth = easeInQuad(sunk.progress.value)
    const sinks = depth ? `transform:translate(calc(${x} * ${depth}),calc(${y} * ${depth}))` : ''
    return `background:${color};${sinks}`
  })

  const knock = () => {
    if (press.current.knocked) return
    press.current.knocked = true
    heavyImpact()
    vibrate()
  }
  const hold = (down: PointerEvent & { currentTarget: HTMLElement }) => {
    if (!down.isPrimary || down.button !== 0) return
    const face = down.currentTarget
    press.current = { slidOff: false, knocked: false }
    // When it hits the base, not at the first touch: a finger that only scrolls feels nothing.
    sunk.forward().then(knock)
    const onUp = () => {
      letGo()
      sunk.reverse()
    }
    const onMove = ({ clientX, clientY }: PointerEvent) => {
      const box = face.getBoundingClientRect()
      if (clientX > box.left && clientX < box.right && clientY > box.top && clientY < box.bottom) return
      press.current.slidOff = true
      onUp()
    }
    const letGo = followFinger(down, { onMove, onUp })
  }
  const release = async (click: MouseEvent) => {
    const byKey = click.detail === 0
    if (press.current.slidOff && !byKey) return
    knock()
    await sunk.reverse(1) // from the base, however short the tap; a new press cuts this short and takes its place
    onPressed?.()
  }
  return (
    <button
      type="button"
      aria-label={label}
      class={props.class}
      style={style}
      onPointerDown={hold}
      onClick={release}
    >
      {props.children}
    </button>
  )
}
