import type { ComponentChildren } from 'preact'
import { PressFace, type PressOffset } from './PressFace'

interface CustomBoxProps {
  faceColor: string
  edgeColor: string
  /** How far the face moves when pressed. If given, the box is a button. */
  pressOffset?: PressOffset
  onPressed?: () => void
  label?: string
  /** Classes of the base: size, margins, border, radius, and padding, which shows as a rim beside the face. */
  class: string
  /** Classes that lay out the content on the face. */
  faceClass?: string
  children: ComponentChildren
}

/** A thick slab: a face on a base of another colour, both outlined in black. */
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
