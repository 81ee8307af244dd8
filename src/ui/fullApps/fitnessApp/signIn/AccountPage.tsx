import type { ComponentChildren } from 'preact'
import { CustomBackButton, Page } from '../shared/Page'

interface AccountPageProps {
  children: ComponentChildren
  /** Shown at the bottom of the page. Unlike the form above, it doesn't slide in. */
  prompt: ComponentChildren
}

/** A page with a form in its middle. The page scrolls if the form is taller than the screen. */
export function AccountPage({ children, prompt }: AccountPageProps) {
  return (
    <Page class="scroll-y">
      <div class="mx-auto flex min-h-full w-(--form) flex-col px-22">
        <CustomBackButton />
        <div class="flex grow flex-col justify-center pt-[calc(30px+var(--top-inset))] pb-20 sideways:pt-0 sideways:pb-0">
          {children}
        </div>
        {prompt}
      </div>
    </Page>
  )
}
