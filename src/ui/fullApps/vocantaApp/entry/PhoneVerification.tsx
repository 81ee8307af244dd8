import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { CommonAppBar } from '../shared/CommonAppBar'
import { Brand, EntryPage, PrimaryButton } from './formRows'

/** Asks for the code that was sent. Any code is accepted, even none. */
export function PhoneVerification() {
  const navigation = useNavigation()
  const code = useSignal('')
  // The login page has replaced the app's first page, and so has taken over its name, "/".
  const toSignIn = () => navigation.popUntil('/')
  return (
    <EntryPage>
      <div class="text-center">
        <CommonAppBar />
        <Brand />
        <h1 class="mt-[3dvh] text-24 font-bold">Verify Code</h1>
        <p class="mt-[3dvh] text-secondary/40">
          Enter your verificaiton code from your email <br /> {/* sic */}
          or phone number that we've sent.
        </p>
      </div>
      <div>
        <CodeField code={code} length={4} class="mt-[20dvh] justify-between sideways:mt-0" slotClass={slot} />
        <div class="mt-[20dvh] sideways:mt-[12dvh]">
          <PrimaryButton onTap={toSignIn}>Verify</PrimaryButton>
        </div>
      </div>
    </EntryPage>
  )
}

const slot =
  "h-58 w-62 grow-0 rounded-10 border border-transparent bg-[#1d202f] text-18 font-bold text-secondary transition-colors data-[filled=false]:before:text-secondary/20 data-[filled=false]:before:content-['0'] [input:focus~&[data-current=true]]:border-primary"
