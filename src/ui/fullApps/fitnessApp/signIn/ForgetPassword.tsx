import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import MailIcon from '~icons/ic/outline-email'
import MessageIcon from '~icons/ic/outline-message'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { getImagePath } from '../shared/getImagePath'
import { CustomBackButton, Page } from '../shared/Page'

const methods = [
  { label: 'To SMS', contact: '+91 98****21', icon: MessageIcon },
  { label: 'To EmMAIL', contact: 'am****@example.com', icon: MailIcon }, // sic
]

export function ForgetPassword() {
  const navigation = useNavigation()
  const selectedMethod = useSignal('')
  return (
    <Page class="scroll-y">
      <CustomBackButton />
      <div class="mx-auto flex min-h-full w-(--form) flex-col items-center justify-center pt-[calc(40px+var(--top-inset))] pb-[calc(20px+var(--bottom-inset))] sideways:w-full sideways:flex-row sideways:py-0">
        <img
          src={getImagePath('forgetpassword.jpg')}
          alt=""
          class="mb-10 aspect-square w-[min(75vw,34dvh)] object-contain sideways:w-[60dvh]"
        />
        <div class="flex w-full flex-col items-center sideways:w-1/2">
          <h1 class="text-center text-[min(18px,4.4vw)]/[1.4] whitespace-pre">
            {'select  which contact  should we use to \n recover password'}
          </h1>
          {methods.map(({ label, contact, icon: Icon }) => (
            <button
              key={label}
              type="button"
              aria-pressed={selectedMethod.value === label}
              class="ink mt-10 flex h-[max(12dvh,92px)] w-[85%] sideways:h-76 items-center gap-10 rounded-20 border-2 border-transparent px-10 text-15 font-medium transition-colors aria-pressed:border-primary"
              onClick={() => {
                selectedMethod.value = label
              }}
            >
              <span class="flex size-[min(90px,10dvh)] shrink-0 items-center justify-center rounded-full bg-primary/10 text-30 text-primary">
                <Icon />
              </span>
              <span class="flex h-3/5 flex-col justify-evenly">
                <span>{label}</span>
                <span>{contact}</span>
              </span>
            </button>
          ))}
          <CustomRoundedButton
            title="Continue"
            class="mt-[2.2dvh] h-[8dvh] w-[84%]"
            boxClass="rounded-40 text-20"
            onTap={() => navigation.push('otpscreen')}
          />
        </div>
      </div>
    </Page>
  )
}
