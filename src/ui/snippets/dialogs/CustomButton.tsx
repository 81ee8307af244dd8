import type { ComponentProps } from 'preact'

/** The filled button of the dialogs. `class` sets its colour, corners and size. */
export function CustomButton({ class: className, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class={`ink text-center font-bold text-white elevation-2 ${className}`}
      {...props}
    />
  )
}
