import { useSignal } from '@preact/signals'
import type { ComponentType } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import EmailIcon from '~icons/ic/round-email'
import SmsIcon from '~icons/ic/round-sms'
import { patient } from '../profile/patient'
import { AppBar, BottomButton, Button } from '../shared/DoctorDesignConfig'
import { SlideAnimation } from '../shared/motion'
import { DoctorOtpVerify } from './DoctorOtpVerify'

const sms = { caption: 'via SMS:', contact: patient.maskedPhone, icon: SmsIcon }
const email = { caption: 'via Email:', contact: patient.maskedEmail, icon: EmailIcon }

export function DoctorForgotPass() {
  const navigation = useNavigation()
  const chosen = useSignal(sms)
  const slide = useAnimation(500)
  const verify = () => navigation.push(() => <DoctorOtpVerify type={chosen.value.contact} />)
  return (
    <Screen
      appBar={<AppBar title="Forgot Password" />}
      bottomBar={
        <BottomButton>
          <Button onTap={verify}>Continue</Button>
        </BottomButton>
      }
    >
      <div class="scroll-y size-full px-column-[6vw] pt-[3dvh] sideways:grid sideways:grid-cols-2 sideways:content-start sideways:gap-x-20 sideways:px-[6vw]">
        <p class="text-16 text-on-background sideways:col-span-2">
          Select which contact details should we used to reset your password {/* sic */}
        </p>
        {[sms, email].map((method) => (
          <SlideAnimation
            key={method.caption}
            slideDirection={method === sms ? 'fromLeft' : 'fromRight'}
            animationController={slide}
            class="mt-[3dvh]"
          >
            <ContactCard
              {...method}
              chosen={method === chosen.value}
              onTap={() => {
                chosen.value = method
              }}
            />
          </SlideAnimation>
        ))}
      </div>
    </Screen>
  )
}

interface ContactCardProps {
  caption: string
  contact: string
  icon: ComponentType
  chosen: boolean
  onTap: () => void
}

const ContactCard = ({ caption, contact, icon: Icon, chosen, onTap }: ContactCardProps) => (
  <button
    type="button"
    aria-pressed={chosen}
    class={`ink flex h-[max(15dvh,96px)] w-full items-center gap-16 rounded-20 bg-white px-20 shadow-[0_0_10px_#0000000f] outline outline-black/12 transition-[outline-color] ${chosen ? 'outline-2 outline-primary' : ''}`}
    onClick={onTap}
  >
    <span class="flex size-60 shrink-0 items-center justify-center rounded-full bg-primary/20 text-24 text-primary">
      <Icon />
    </span>
    <span class="flex flex-col gap-6">
      <span class="text-12 text-secondary">{caption}</span>
      <span class="text-16 font-bold text-on-background">{contact}</span>
    </span>
  </button>
)
