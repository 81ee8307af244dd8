import { BackButton } from '@/toolkit/controls/BackButton'
import { Field } from '@/toolkit/controls/Field'
import MailIcon from '~icons/ic/outline-email'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { MobileNumberField } from '../shared/MobileNumberField'
import { Page } from '../shared/Page'

export function EditProfile() {
  return (
    <Page class="scroll-y">
      <div class="mx-auto flex min-h-full w-(--form) flex-col gap-[3dvh] px-18 pt-(--top-inset) pb-[calc(5dvh+var(--bottom-inset))]">
        <div class="-ms-10 flex h-[9dvh] items-center">
          <BackButton />
        </div>
        <Field hint="name " {...fieldStyles} />
        <Field hint="middle name " {...fieldStyles} />
        <Field
          hint="email "
          type="email"
          trailing={<MailIcon class="text-24 text-black/54" />}
          {...fieldStyles}
        />
        <MobileNumberField class="rounded-20 border border-black" />
        <CustomRoundedButton title="Update" class="mx-auto mt-auto h-[8dvh] w-[84vw] max-w-full" />
      </div>
    </Page>
  )
}

const fieldStyles = {
  class: 'h-56 rounded-20 border border-black bg-primary/1 px-14',
  inputClass: 'text-16 font-bold placeholder:text-on-secondary',
}
