import { useSignal } from '@preact/signals'
import { DropDown } from '@/toolkit/controls/DropDown'
import { Screen } from '@/toolkit/controls/Screen'
import { SHORT_DESCRIPTION } from '../movies/movies'
import { LineField } from '../shared/LineField'
import { PageBar } from '../shared/PageBar'
import { YellowButton } from '../shared/YellowButton'

const subjectList = ['abc', 'def', 'ghi', 'jkl', 'mno', 'pqr']

/** A contact form. The button neither sends nor clears it. */
export function ContactUsActivity() {
  const selectedSubject = useSignal('abc')
  return (
    <Screen appBar={<PageBar title={<span class="font-normal">Contact Us</span>} />}>
      <div class="scroll-y flex size-full flex-col gap-20 px-column-20 py-12">
        <h2 class="text-center text-20 font-bold">Get in Touch</h2>
        <p class="text-14/20 text-secondary">{SHORT_DESCRIPTION}</p>
        <LineField hint="Email Address" />
        <DropDown
          choices={subjectList}
          chosen={selectedSubject}
          hint="Select a Subject"
          class="h-52 w-full justify-between border-b border-white text-16"
          menuClass="bg-surface text-white"
        />
        <LineField hint="Comments" />
        <YellowButton class="mt-16 shrink-0 rounded-10">Submit</YellowButton>
      </div>
    </Screen>
  )
}
