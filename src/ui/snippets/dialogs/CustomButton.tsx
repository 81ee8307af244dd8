import type { ComponentProps } from 'preact'

/** The dialogs' filled button; colour, corners and size come with `class`. */
export function CustomButton({ class: className, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class={`ink text-center font-bold text-white elevation-2 ${className}`}
      {...props}
    />
  )
}
