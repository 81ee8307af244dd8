import type { ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'

interface FormPageProps {
  /** The page's upper part, such as its title. On a phone in landscape, it is beside the form. */
  head: ComponentChildren
  children: ComponentChildren
}

/** The layout of the sign-in and sign-up pages: a centred column that scrolls if it is taller than the screen. */
export function FormPage({ head, children }: FormPageProps) {
  useStatusBar('dark', '#f5f5f5')
  return (
    <main class="scroll-y size-full">
      <div class="mx-auto flex min-h-full max-w-600 flex-col justify-center pt-[calc(16px+var(--top-inset))] pb-[calc(16px+var(--bottom-inset))] *:flex *:flex-col sideways:max-w-none sideways:flex-row sideways:items-center sideways:px-20 sideways:*:w-1/2">
        <div>{head}</div>
        <div>{children}</div>
      </div>
    </main>
  )
}

/** The page's large title. On a narrow phone, its font shrinks to avoid line breaks. */
export function Headline({ children }: { children: ComponentChildren }) {
  return (
    <h1 class="px-20 text-[min(50px,14vw-7.5px)]/60 sideways:text-38/44 tracking-[-0.02em] text-primary">
      {children}
    </h1>
  )
}

export function Explanation({
  children,
  class: className = '',
}: {
  children: ComponentChildren
  class?: string
}) {
  return <p class={`px-20 text-20/28 font-bold text-pretty ${className}`}>{children}</p>
}
