import type { ComponentProps } from 'preact'

export function OutlinedButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink h-55 min-w-170 rounded-7 border border-[#e6b2f4] px-16 text-center text-18 text-[#e6b2f4]"
      {...props}
    />
  )
}
