import type { ComponentChildren } from 'preact'
import { PressFace, type PressOffset } from './PressFace'

interface CustomBoxProps {
  faceColor: string
  edgeColor: string
  /** Makes it a button. */
  pressOffset?: PressOffset
  onPressed?: () => void
  label?: string
  /** Of the base: size, margins, corners and outline; its padding is the rim that shows beside the face. */
  class: string
  /** How the content lies on the face. */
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
