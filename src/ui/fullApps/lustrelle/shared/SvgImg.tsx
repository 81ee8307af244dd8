import { TintedIcon } from '@/toolkit/pictures/TintedIcon'

interface SvgImgProps {
  name: string
  class?: string
  /** Draws it in the text's colour. */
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
