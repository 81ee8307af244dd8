import type { ComponentChildren } from 'preact'

export function Card({ children }: { children: ComponentChildren }) {
  return <section class="m-4 rounded-4 bg-white p-8 elevation-1">{children}</section>
}
