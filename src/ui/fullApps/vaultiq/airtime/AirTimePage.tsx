import type { ComponentChildren } from 'preact'
import { keyboardHeight } from '@/toolkit/device/screen'
import { account } from '../shared/account'
import { PlumPage, PlumSheet } from '../shared/PlumPage'

interface AirTimePageProps {
  /** Of the sheet: the room at its sides, and more. */
  class?: string
  /** Stays below the sheet while that scrolls, and above the keyboard: the button that leads on, and more. */
  bottom?: ComponentChildren
  children: ComponentChildren
}

/** The frame of the three steps of a recharge. */
export function AirTimePage({ class: className = 'px-20', bottom, children }: AirTimePageProps) {
  return (
    <PlumPage
      title="Recharge Mode"
      bottomBar={
        bottom && (
          <div
            class="keeps-clear flex justify-center bg-white px-column-20 flat:px-40 pt-10 pb-[max(20px,var(--bottom-inset),var(--keyboard))]"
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
