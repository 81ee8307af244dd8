import { Screen } from '@/toolkit/controls/Screen'
import SendIcon from '~icons/ic/round-send'
import { AppBar, Button, FieldLabel } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'
import { TextAreaWithBoxShadow, TextFieldWithBoxShadow } from '../shared/TextFieldWithBoxShadow'

/** A contact form that is never sent: its button does nothing. */
export function DoctorContactUs() {
  return (
    <Screen appBar={<AppBar title="Contact Us" />}>
      <div class="scroll-y size-full px-column-[6vw] pt-12 pb-20">
        <FieldLabel class="mb-8 ps-[3vw] text-black">Full Name</FieldLabel>
        <TextFieldWithBoxShadow hint="Full Name" />
        <FieldLabel class="mb-8 ps-[3vw] text-black">Email</FieldLabel>
        <TextFieldWithBoxShadow
          hint="Email"
          keyboard="email"
          trailing={<DoctorIcon name="email.svg" class="me-14 size-22 text-grey" />}
        />
        <div class="mb-8 flex justify-between px-[3vw]">
          <FieldLabel>Message</FieldLabel>
          <span class="text-secondary">Max 250 words</span>
        </div>
        <TextAreaWithBoxShadow hint="Message" lines={6} />
        <div class="mt-[4dvh]">
          <Button>
            Send Message
            <SendIcon class="text-20 rtl:-scale-x-100" />
          </Button>
        </div>
      </div>
    </Screen>
  )
}
