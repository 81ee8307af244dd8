import type { ComponentChildren } from 'preact'

interface TabPageProps {
  title: string
  /** Pinned below the title while the content scrolls. */
  tools?: ComponentChildren
  children: ComponentChildren
}

/** A tab of the home page. Its bottom padding lets the end of the content scroll clear of the tab bar. */
export function TabPage({ title, tools, children }: TabPageProps) {
  return (
    <div class="flex size-full flex-col pt-[calc(var(--top-inset)+20px)]">
      <header class="fades-below">
        <h1 class="text-center text-20 font-semibold">{title}</h1>
        {tools}
      </header>
      <div class="scroll-y min-h-0 grow pb-[calc(var(--bar)+20px)]">{children}</div>
    </div>
  )
}
