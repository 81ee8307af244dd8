import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { GradientButton } from '../shared/buttons'
import { PlumPage, PlumSheet } from '../shared/PlumPage'

export function CreateTicketActivity() {
  const title = useSignal('')
  return (
    <PlumPage
      title="Create Ticket"
      bottomBar={
        <div class="elevation-8 bg-white px-column-15 pt-10 pb-[max(12px,var(--bottom-inset))]">
          <GradientButton>Create Ticket</GradientButton>
        </div>
      }
    >
      <PlumSheet class="space-y-8 bg-white px-column-20 py-20">
        <p class="title-small text-primary-container">Enter Ticket Title</p>
        <Field
          value={title}
          hint="Enter Ticket Title"
          lines={1}
          class="rounded-10 bg-on-secondary/50 px-12 py-12"
          inputClass="text-14 text-primary-container placeholder:font-bold placeholder:text-primary-container"
        />
        <p class="title-small pt-10 text-primary-container">Message</p>
        <Field
          hint="Tell us about your problems..."
          lines={10}
          class="rounded-10 bg-on-secondary/50 px-12 py-12"
          inputClass="text-14 text-black placeholder:font-bold placeholder:text-black/60"
        />
      </PlumSheet>
    </PlumPage>
  )
}
