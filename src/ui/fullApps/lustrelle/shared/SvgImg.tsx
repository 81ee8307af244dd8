import { TintedIcon } from '@/toolkit/pictures/TintedIcon'

interface SvgImgProps {
  name: string
  class?: string
  /** Whether to show the icon in the current text colour instead of its own colours. */
  tinted?: boolean
}

/** One of the salon's icons. */
export function SvgImg({ name, class: className = 'size-24', tinted = false }: SvgImgProps) {
  const src = `assets/images/fullApps/lustrelle/svgimg/${name}.svg`
  return tinted ? (
    <TintedIcon src={src} class={className} />
  ) : (
    <img src={src} alt="" class={`shrink-0 ${className}`} />
  )
}
