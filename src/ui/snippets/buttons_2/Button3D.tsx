import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { followFinger } from '@/toolkit/touch/finger'

interface StyleOf3dButton {
  face: string
  back: string
  radius?: number
  /** How thick the button looks while it isn't pressed, in px. */
  depth?: number
  pressedDepth?: number
}

interface Button3DProps {
  style: StyleOf3dButton
  /** Classes that set the size of the button. */
  class: string
  children: ComponentChildren
  onClick: () => void
}

/** A button that looks three-dimensional. Its front sinks while it is pressed. */
export function Button3D({ style, class: className, children, onClick }: Button3DProps) {
  const { face, back, radius = 0, depth = 8, pressedDepth = 3 } = style
  const pressed = useSignal(false)
  /** Keeps the button pressed until the finger is lifted or slides off the button. */
  const press = (event: PointerEvent) => {
    const button = event.currentTarget as Element
    const release = () => {
      pressed.value = false
      stopFollowing()
    }
    const stopFollowing = followFinger(event, {
      onMove({ clientX, clientY }) {
        if (!button.contains(document.elementFromPoint(clientX, clientY))) release()
      },
      onUp: release,
    })
    pressed.value = true
  }
  const slab = `height:calc(100% - ${depth}px);border-radius:${radius}px`
  return (
    <button type="button" class={`relative text-18 ${className}`} onPointerDown={press} onClick={onClick}>
      <span
        class="absolute inset-x-0 top-0 translate-x-5"
        style={`${slab};background:${back};margin-top:${depth + 3}px`}
      />
      <span
        class="absolute inset-x-0 top-0 flex items-center justify-center"
        style={`${slab};background:${face};transform:translateY(${pressed.value ? depth - pressedDepth : pressedDepth}px)`}
      >
        {children}
      </span>
    </button>
  )
}
