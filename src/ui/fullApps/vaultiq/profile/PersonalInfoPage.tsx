import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import EditIcon from '~icons/ic/baseline-edit'
import { Signup_Page2 } from '../entry/Signup_Page2'
import { account } from '../shared/account'
import { ImageWidget } from '../shared/ImageWidget'
import { PageBar } from '../shared/PlumPage'
import { CardField, LabelledCard } from './LabelledCard'
import { Backdrop } from './ProfileActivity'

/** The user's personal details. Changes aren't saved: they are lost when the page closes. */
export function PersonalInfoPage() {
  useStatusBar('light', '--primary')
  const firstName = useSignal('Harbex')
  const lastName = useSignal('Okoro')
  const aboutMe = useSignal('I trade coins between two cups of coffee.')
  return (
    <main class="flex size-full flex-col bg-background text-black">
      <Header />
      <div class="scroll-y min-h-0 grow space-y-12 px-column-20 pt-10 pb-[max(20px,var(--bottom-inset))]">
        <LabelledCard label="Email Address">{account.email}</LabelledCard>
        <LabelledCard label="Mobile Number">{account.mobile}</LabelledCard>
        <LabelledCard label="KYC verified ?">Verified</LabelledCard>
        <CardField value={firstName} label="First Name" />
        <CardField value={lastName} label="Last Name" />
        <CardField value={aboutMe} label="About Me" lines={3} />
        <button
          type="button"
          class="ink mt-8 h-50 w-full rounded-12 bg-primary text-center font-bold tracking-[0.5px] text-white shadow-[3px_3px_10px_#42234333,-3px_-3px_10px_#683f6a1a]"
        >
          UPDATE
        </button>
      </div>
    </main>
  )
}

function Header() {
  const navigation = useNavigation()
  return (
    <header class="relative h-200 shrink-0 sideways:h-120">
      <Backdrop class="h-150 sideways:h-80" />
      <PageBar closes />
      <button
        type="button"
        aria-label="Change picture"
        class="dims absolute inset-x-0 bottom-0 mx-auto size-116 sideways:size-90"
        onClick={() => navigation.push(() => <Signup_Page2 />)}
      >
        <ImageWidget image={account.avatar} class="size-full rounded-full border-6 border-white bg-white" />
        <EditIcon class="absolute end-0 bottom-8 rounded-full bg-primary p-8 text-32 text-white" />
      </button>
    </header>
  )
}
