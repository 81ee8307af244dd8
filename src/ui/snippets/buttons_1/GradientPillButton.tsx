import type { ComponentProps } from 'preact'

export function GradientPillButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink h-[6.5dvh] min-h-41 w-[42%] rounded-30 bg-linear-to-r from-[#2f8f93] to-[#4de1b1] text-center text-18 font-semibold text-white elevation-2"
      {...props}
    />
  )
}
