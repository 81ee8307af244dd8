import type { ComponentProps } from 'preact'

export function SoftButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink h-55 min-w-130 rounded-4 bg-[#e9eaef] px-16 text-center text-18 text-black elevation-2"
      {...props}
    />
  )
}
