import type { ComponentChildren } from 'preact'
import { CustomBackButton, Page } from '../shared/Page'

interface AccountPageProps {
  children: ComponentChildren
  /** Stands at the foot, and does not move. */
  prompt: ComponentChildren
}

/** A form in the middle of its page; where the phone is too small for it, the page scrolls. */
export function AccountPage({ children, prompt }: AccountPageProps) {
  return (
    <Page class="scroll-y">
      <div class="mx-auto flex min-h-full w-(--form) flex-col px-22">
        <CustomBackButton />
        <div class="flex grow flex-col justify-center pt-[calc(30px+var(--top-inset))] pb-20 flat:pt-0 flat:pb-0">
          {children}
        </div>
        {prompt}
      </div>
    </Page>
  )
}
