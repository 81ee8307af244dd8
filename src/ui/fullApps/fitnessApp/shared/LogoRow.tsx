import type { ComponentChildren } from 'preact'
import { getImagePath } from './getImagePath'

interface LogoRowProps {
  title: string
  /** The tab's buttons, at the end of the row. */
  children?: ComponentChildren
  logoClass?: string
  titleClass?: string
}

/** The app's logo and a title, at the top of each tab. */
export function LogoRow({ title, children, logoClass = 'size-40', titleClass = 'text-17' }: LogoRowProps) {
  return (
    <header class="flex w-full items-center">
      <img src={getImagePath('smalllogo.png')} alt="" class={logoClass} />
      <h1 class={`grow ps-15 font-bold ${titleClass}`}>{title}</h1>
      {children}
    </header>
  )
}
