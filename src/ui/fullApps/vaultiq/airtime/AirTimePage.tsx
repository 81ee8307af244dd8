import type { ComponentChildren } from 'preact'
import { keyboardHeight } from '@/toolkit/device/screen'
import { account } from '../shared/account'
import { PlumPage, PlumSheet } from '../shared/PlumPage'

interface AirTimePageProps {
  /** Classes of the white sheet around the page's content, such as its side padding. */
  class?: string
  /** Content pinned below the scrolling sheet and above the on-screen keyboard, such as a "Next" button. */
  bottom?: ComponentChildren
  children: ComponentChildren
}

/** The layout shared by the three steps of an airtime recharge. */
export function AirTimePage({ class: className = 'px-20', bottom, children }: AirTimePageProps) {
  return (
    <PlumPage
      title="Recharge Mode"
      bottomBar={
        bottom && (
          <div
            class="safe-sides flex justify-center bg-white px-column-20 sideways:px-40 pt-10 pb-[max(20px,var(--bottom-inset),var(--keyboard))]"
            style={{ '--keyboard': `${keyboardHeight.value}px` }}
          >
            {bottom}
          </div>
        )
      }
    >
      <PlumSheet class={`bg-white py-10 ${className}`}>
        <p class="title-small text-end text-black">Airtime Points : {account.airtimepoints}</p>
        {children}
      </PlumSheet>
    </PlumPage>
  )
}
