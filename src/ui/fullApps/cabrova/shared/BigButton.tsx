import type { ComponentChildren } from 'preact'

interface BigButtonProps {
  onTap?: () => void
  dark?: boolean
  class?: string
  children: ComponentChildren
}

/** A page's main button: yellow, or dark where the header or another button is yellow already. */
export function BigButton({ onTap, dark = false, class: className = '', children }: BigButtonProps) {
  return (
    <button
      type="button"
      class={`ink mx-auto block h-50 w-(--column) shrink-0 rounded-10 text-center text-16 font-semibold ${
        dark ? 'bg-on-primary text-white elevation-6' : 'bg-primary text-on-primary elevation-2'
      } ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
