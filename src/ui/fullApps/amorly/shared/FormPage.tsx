import type { ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'

/** A step on the way in: one column in the middle of the page, which scrolls where it is too long. */
export function FormPage({ children }: { children: ComponentChildren }) {
  useStatusBar('dark', '#f5f5f5')
  return (
    <main class="scroll-y size-full">
      <div class="mx-auto flex min-h-full max-w-600 flex-col justify-center pt-[calc(16px+var(--top-inset))] pb-[calc(16px+var(--bottom-inset))]">
        {children}
      </div>
    </main>
  )
}

/** The step's large words; on a narrow phone they shrink to keep to one line. */
export const Headline = ({ children }: { children: ComponentChildren }) => (
  <h1 class="px-20 text-[min(50px,14vw-7.5px)]/60 tracking-[-0.02em] text-primary">{children}</h1>
)

export const Explanation = ({
  children,
  class: className = '',
}: {
  children: ComponentChildren
  class?: string
}) => <p class={`px-20 text-20/28 font-bold text-pretty ${className}`}>{children}</p>
