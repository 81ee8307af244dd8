import type { ComponentChildren } from 'preact'
import { getImagePath } from './getImagePath'

interface LogoRowProps {
  title: string
  /** What the tab offers at the end of the row. */
  children?: ComponentChildren
  logoClass?: string
  titleClass?: string
}

/** The app's mark and a name, at the top of each tab. */
export function LogoRow({ title, children, logoClass = 'size-40', titleClass = 'text-17' }: LogoRowProps) {
  return (
    <header class="flex w-full items-center">
      <img src={getImagePath('smalllogo.png')} alt="" class={logoClass} />
      <h1 class={`grow ps-15 font-bold ${titleClass}`}>{title}</h1>
      {children}
    </header>
  )
}
