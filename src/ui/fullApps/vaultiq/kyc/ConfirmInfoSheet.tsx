import { signal, useSignal } from '@preact/signals'
import { useMemo } from 'preact/hooks'
import { CheckBox } from '@/toolkit/controls/choices'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import CancelIcon from '~icons/ic/baseline-cancel'
import { TermsLink } from '../entry/TermsLink'
import { GradientButton } from '../shared/buttons'

const statements = [
  'All The Personal Information I Have Entered Is Correct.',
  'I Certify That, I Am Perticipating In The Coins Purchase Trade In The Capacity Of An Individual (And Beneficial Owner) And Not As An Agent (Or Representative Of A Third Party Corporate Entity.)', // sic
  'I Understand That, I Can Only Make Payments From Accounts Belonging To Only Me And All Accounts Name Must Match My Verified Documents.',
]

/** Asks the user to accept some statements. Closes with `true` if all are accepted and the document count is right. */
export function ConfirmInfoSheet({ checkDocumentCount }: { checkDocumentCount: () => boolean }) {
  const navigation = useNavigation()
  const terms = useSignal(false)
  const others = useMemo(() => statements.map((text) => ({ text, accepted: signal(false) })), [])
  const showsWarning = useSignal(false)
  const process = () => {
    showsWarning.value = false
    if (!checkDocumentCount()) return
    if (terms.value && others.every(({ accepted }) => accepted.value)) navigation.pop(true)
    else showsWarning.value = true
  }
  return (
    <>
      <header class="flex items-center justify-between ps-10">
        <h2 class="title-large font-bold text-primary">Confirm Information</h2>
        <IconButton label="Cancel" class="text-primary-container" onTap={() => navigation.pop()}>
          <CancelIcon />
        </IconButton>
      </header>
      <div class="scroll-y body-small min-h-0 grow space-y-8 pe-10 text-black">
        <CheckBox on={terms} class="text-primary-container">
          <span class="flex gap-5">
            <span>‣</span>
            <span>
              I Have Read The <TermsLink title="Terms And Condition" class="relative z-2 underline" /> and{' '}
              {/* `pt-0` keeps this link from covering the text above it on small phones. A tap there ticks the box. */}
              <TermsLink title="Privacy Policy" class="relative z-2 mt-0 pt-0 underline" />
            </span>
          </span>
        </CheckBox>
        {others.map(({ text, accepted }) => (
          <CheckBox key={text} on={accepted} class="text-primary-container">
            <span class="flex gap-5">
              <span>‣</span>
              {text}
            </span>
          </CheckBox>
        ))}
      </div>
      {showsWarning.value && (
        <p class="pt-8 text-center font-bold text-error" role="alert">
          Your acceptance needed for Process
        </p>
      )}
      <div data-bottom-bar class="px-5 pt-10">
        <GradientButton onTap={process}>Process Verification</GradientButton>
      </div>
    </>
  )
}
