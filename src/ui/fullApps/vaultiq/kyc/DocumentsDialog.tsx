import { useNavigation } from '@/toolkit/pages/navigation'
import ArrowIcon from '~icons/ic/baseline-arrow-right'
import { SITE_NAME } from './levels'

const documents = [
  'Bank verification number (BVN). ( for level 1 )',
  'Your personal Phone number. ( for level 1 )',
  "Proof of identity: We only accepts a valid: International passport, driver's license and other Nigerian government-issued photo ID card (Voter's, National and Residence card, etc). ( for level 2 )", // sic
  'Proof of address: We only accept a valid: utility bill. ( for level 2 )',
  `Selfie: You should take a clear photo with your face while holding up the proof of identity and a piece of paper that has "Buying coins on ${SITE_NAME}" written on it with today's date and your signature. ( for level 3 )`,
]

export function DocumentsDialog() {
  const navigation = useNavigation()
  return (
    <>
      <div class="scroll-y min-h-0 grow px-20 pt-20">
        <h2 class="title-small pb-8 font-bold text-primary-container">
          In order to complete your KYC verification, you will need the below documents:
        </h2>
        <ul class="space-y-8">
          {documents.map((text) => (
            <li key={text} class="body-small flex gap-4 font-bold text-black">
              <ArrowIcon class="-mt-4 text-24 rtl:-scale-x-100" />
              {text}
            </li>
          ))}
        </ul>
      </div>
      <button
        type="button"
        class="ink m-8 h-48 shrink-0 self-end rounded-4 px-16 font-bold text-primary-container"
        onClick={() => navigation.pop()}
      >
        OK
      </button>
    </>
  )
}
