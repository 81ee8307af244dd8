import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { RadioRow } from '@/toolkit/controls/choices'
import { chooseFile } from '@/toolkit/device/files'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'
import ArrowIcon from '~icons/ic/baseline-arrow-right'
import ClearIcon from '~icons/ic/baseline-close'
import CopyIcon from '~icons/ic/baseline-file-copy'
import InfoIcon from '~icons/ic/baseline-info'
import { goToMainPage } from '../frame/MainActivity'
import { GradientButton } from '../shared/buttons'
import { PlumPage, PlumSheet } from '../shared/PlumPage'
import { ConfirmInfoSheet } from './ConfirmInfoSheet'
import type { KYCLevel } from './levels'

interface DocumentUploadProps {
  level: KYCLevel
  title: string
  explanation: string
  /** The third document that the user has to upload. */
  lastDocument: string
  /** Classes of the number before each selected file. */
  badgeClass: string
  /** Whether the number of documents is checked before the confirmation sheet opens, and not only in that sheet. */
  checksCountFirst?: boolean
  /** The page to open on top of the main page once the user has confirmed. */
  pageOnTop?: 'kyc'
}

/** A page on which the user selects three identity documents. The files are listed by name, but not uploaded. */
export function DocumentUpload({ level, ...props }: DocumentUploadProps) {
  const navigation = useNavigation()
  const documents = useSignal<readonly File[]>([])
  const select = async () => {
    const file = await chooseFile()
    if (file) documents.value = [...documents.value, file]
  }
  const checkDocumentCount = () => {
    if (documents.peek().length === 3) return true
    showSnackBar('Upload 3 Documents')
    return false
  }
  const submit = async () => {
    if (props.checksCountFirst && !checkDocumentCount()) return
    const confirmed = await showSheet<true>(
      navigation,
      () => <ConfirmInfoSheet checkDocumentCount={checkDocumentCount} />,
      {
        tall: true,
        label: 'Confirm Information',
        class: 'h-[70dvh] sideways:h-[90dvh] rounded-t-20 bg-white p-10',
      },
    )
    if (confirmed) goToMainPage(navigation, props.pageOnTop)
  }
  return (
    <PlumPage title="KYC Application" top={86}>
      <PlumSheet class="space-y-8 bg-white px-column-20 py-16 text-black">
        <h2 class="title-large font-bold text-primary">{props.title}</h2>
        <p class="body-small whitespace-pre-wrap">{props.explanation}</p>
        <ul class="list-disc ps-20">
          <li>
            Daily Limit - <b>{level.dailyLimit}</b>,
          </li>
          <li>
            Monthly Limit - <b>{level.monthlyLimit}</b>
          </li>
        </ul>
        <Line />
        <p class="title-small flex gap-8 text-primary">
          <InfoIcon class="mt-2 text-16" />
          Please choose the kind of document that you would like to upload.
        </p>
        <DocumentTypes />
        <Line />
        <Heading>
          To avoid possible delays when verifying your account, Please make sure of the below:
        </Heading>
        <Hint>Chosen documents must not be expired.</Hint>
        <Hint>Document should be in good condition and clearly visible.</Hint>
        <Hint>Make sure that there is no light glare on the card.</Hint>
        <Line />
        <Heading>Documents to Upload</Heading>
        <Hint>Front of ID Card</Hint>
        <Hint>Back of the ID Card</Hint>
        <Hint>{props.lastDocument}</Hint>
        <Line />
        <button
          type="button"
          class="ink flex h-44 items-center gap-8 rounded-4 bg-[#ff9033] px-12 font-bold tracking-[0.5px] text-white elevation-1"
          onClick={select}
        >
          <CopyIcon class="text-20" />
          Select Documents
        </button>
        <DocumentList documents={documents} badgeClass={props.badgeClass} />
        <GradientButton onTap={submit}>Submit Details</GradientButton>
      </PlumSheet>
    </PlumPage>
  )
}

const types = [
  { name: 'Passport', image: 'passport.png' },
  { name: 'National Card', image: 'nationalcard.png' },
  { name: "Driver's Licence", image: 'drivinglicence.png' },
]

function DocumentTypes() {
  const chosen = useSignal('Passport')
  return (
    <div class="-mx-16">
      {types.map(({ name, image }) => (
        <RadioRow key={name} name="document" chosen={chosen} class="text-primary-container" value={name}>
          <span
            class={`flex items-center justify-between ${name === chosen.value ? 'text-primary-container' : 'text-on-secondary'}`}
          >
            {name}
            <TintedIcon src={`assets/images/fullApps/vaultiq/${image}`} class="size-30" />
          </span>
        </RadioRow>
      ))}
    </div>
  )
}

function DocumentList({ documents, badgeClass }: { documents: Signal<readonly File[]>; badgeClass: string }) {
  const remove = (removedIndex: number) => {
    documents.value = documents.value.filter((_, index) => index !== removedIndex)
    // Ignore the second tap of a double tap, which would also remove the next document.
    ignoreDoubleTap()
  }
  return (
    <ol>
      {documents.value.map((file, index) => (
        <li key={index} class="flex items-center gap-8 px-5">
          <span class={`min-w-24 rounded-3 px-6 py-2 text-center text-white ${badgeClass}`}>{index + 1}</span>
          <span class="body-small min-w-0 grow break-words">{file.name}</span>
          <button
            type="button"
            aria-label={`Remove document ${index + 1}`}
            class="dims -me-8 flex size-44 items-center justify-center"
            onClick={() => remove(index)}
          >
            <ClearIcon class="rounded-5 bg-error p-3 text-24 text-white" />
          </button>
        </li>
      ))}
    </ol>
  )
}

const Line = () => <hr class="h-1 border-0 bg-on-secondary/50" />

const Heading = ({ children }: { children: string }) => (
  <h3 class="title-small font-bold text-primary">{children}</h3>
)

const Hint = ({ children }: { children: ComponentChildren }) => (
  <p class="flex gap-4 text-13">
    <ArrowIcon class="-mt-3 text-24 text-on-secondary rtl:-scale-x-100" />
    {children}
  </p>
)
