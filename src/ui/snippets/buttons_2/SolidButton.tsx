import type { ComponentProps } from 'preact'

export function SolidButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink h-60 min-w-170 rounded-7 bg-[#6c63fc] px-16 text-center text-18 font-semibold text-white elevation-2"
      {...props}
    />
  )
}
