import type { ComponentChildren } from 'preact'
import { PressFace, type PressOffset } from './PressFace'

interface CustomBoxProps {
  faceColor: string
  edgeColor: string
  /** How far the front face moves when pressed. If left out, the box isn't a button. */
  pressOffset?: PressOffset
  onPressed?: () => void
  label?: string
  /** Classes for size, margins, border, radius and padding. The padding shows as a thick edge beside the front face. */
  class: string
  /** Classes of the front face, for the layout of its content. */
  faceClass?: string
  children: ComponentChildren
}

/** A box with a 3D look: its front face lies on a larger box of another colour, which shows as a thick edge. */
export function CustomBox({
  faceColor,
  edgeColor,
  faceClass = 'flex items-center justify-center',
  children,
  ...props
}: CustomBoxProps) {
  const { pressOffset, onPressed, label } = props
  const face = `block size-full [border:inherit] [border-radius:inherit] ${faceClass}`
  return (
    <div class={`border-black ${props.class}`} style={`background:${edgeColor}`}>
      {pressOffset ? (
        <PressFace
          pressOffset={pressOffset}
          onPressed={onPressed}
          label={label}
          class={face}
          color={faceColor}
        >
          {children}
        </PressFace>
      ) : (
        <div class={face} style={`background:${faceColor}`}>
          {children}
        </div>
      )}
    </div>
  )
}
