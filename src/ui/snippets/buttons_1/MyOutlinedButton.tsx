import type { ComponentProps } from 'preact'

interface MyOutlinedButtonProps extends ComponentProps<'button'> {
  /** A CSS gradient for the border. */
  gradient: string
  /** Thickness of the border in px. */
  thickness: number
}

/** An outlined button with a gradient as its border. It is filled with the page's background colour. */
export function MyOutlinedButton({ gradient, thickness, ...props }: MyOutlinedButtonProps) {
  return (
    <span
      class="flex h-[6.5dvh] min-h-41 w-[42%] rounded-5"
      style={`background:${gradient};padding:${thickness}px`}
    >
      <button type="button" class="ink grow rounded-3 bg-background text-center text-18" {...props} />
    </span>
  )
}
