import type { ComponentProps } from 'preact'

export function GradientButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink h-[7dvh] min-h-44 w-[44vw] rounded-7 bg-linear-to-r from-[#41c83c] to-[#2c8e22] text-center text-18 font-semibold text-white elevation-2"
      {...props}
    />
  )
}
