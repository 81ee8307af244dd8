import type { ComponentProps } from 'preact'

export function GradientButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink h-[6.5dvh] min-h-41 w-[42%] rounded-7 bg-linear-to-r from-[#7362fc] to-[#cd53ff] text-center text-18 font-semibold text-white elevation-2"
      {...props}
    />
  )
}
