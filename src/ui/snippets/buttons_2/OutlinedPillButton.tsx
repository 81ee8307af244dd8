import type { ComponentProps } from 'preact'

export function OutlinedPillButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink h-60 min-w-140 rounded-30 border border-black/12 px-16 text-center text-18 text-black/87"
      {...props}
    />
  )
}
