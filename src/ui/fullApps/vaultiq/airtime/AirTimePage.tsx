import type { ComponentChildren } from 'preact'
import { account } from '../shared/account'
import { PlumPage, PlumSheet } from '../shared/PlumPage'

interface AirTimePageProps {
  /** Of the sheet: the room at its sides, and more. */
  class?: string
  /** The button that leads on; below the sheet. */
  button?: ComponentChildren
  children: ComponentChildren
}

/** The frame of the three steps of a recharge. */
export function AirTimePage({ class: className = 'px-20', button, children }: AirTimePageProps) {
  return (
    <PlumPage
      title="Recharge Mode"
      bottomBar={
        button && (
          <div class="flex justify-center bg-white pt-10 pb-[max(20px,var(--bottom-inset))]">{button}</div>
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
