import { useSignal } from '@preact/signals'
import { chooseCountry } from '@/toolkit/controls/CountryPicker'
import { required } from '@/toolkit/controls/Field'
import { useForm } from '@/toolkit/controls/form'
import { Screen } from '@/toolkit/controls/Screen'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import ArrowIcon from '~icons/ic/baseline-arrow-drop-down'
import AddIcon from '~icons/ic/outline-add-circle-outline'
import { DoctorHomeScreen } from '../home/DoctorHomeScreen'
import { ActionSquare, AppBar, BottomButton, Button } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'
import { Turning } from '../shared/motion'
import { openAlone } from '../shared/openAlone'
import { boxShadow, TextFieldWithBoxShadow } from '../shared/TextFieldWithBoxShadow'
import { GreyLabel } from './GreyLabel'

/** A mock payment form: nothing is paid, and the entered data is neither sent nor stored. */
export function DoctorPaymentScreen({ doctor }: { doctor: string }) {
  const navigation = useNavigation()
  const form = useForm()
  const turn = useAnimation(1000)
  const pay = async () => {
    turn.forward(0)
    if (form.validate() && (await showSuccess(navigation, doctor, turn)))
      openAlone(navigation, () => <DoctorHomeScreen />)
  }
  return (
    <Screen
      appBar={
        <AppBar
          title="Payment"
          actions={
            <ActionSquare label="Add a card">
              <AddIcon />
            </ActionSquare>
          }
        />
      }
      bottomBar={
        <Entrance delay={400}>
          <BottomButton>
            <Button onTap={pay}>Pay Now</Button>
          </BottomButton>
        </Entrance>
      }
    >
      <div class="scroll-y size-full px-column-[6vw] pt-8 pb-12">
        <Entrance delay={100}>
          <img
            src="assets/images/fullApps/doctorapp/masterCard.png"
            alt="Your card"
            class="mx-auto mb-20 h-[25dvh] max-w-full object-contain"
          />
          <GreyLabel>Full Name</GreyLabel>
          <TextFieldWithBoxShadow hint="Full Name" check={required('Enter valid data')} form={form} />
        </Entrance>
        <Entrance delay={200}>
          <GreyLabel>Country</GreyLabel>
          <Country />
        </Entrance>
        <Entrance delay={300} class="flex gap-[4vw]">
          <div class="min-w-0 grow-7 basis-0">
            <GreyLabel>Expiry Date</GreyLabel>
            <TextFieldWithBoxShadow hint="Expiry Date" check={required('Enter date')} form={form} />
          </div>
          <div class="min-w-0 grow-4 basis-0">
            <GreyLabel>CVV</GreyLabel>
            <TextFieldWithBoxShadow hint="CVV" keyboard="numeric" check={required('Enter CVV')} form={form} />
          </div>
        </Entrance>
      </div>
    </Screen>
  )
}

/** An optional field. Its blue outline appears on the first tap, and then stays. */
function Country() {
  const navigation = useNavigation()
  const check = useSignal(false)
  const country = useSignal('')
  const choose = async () => {
    check.value = true
    console.log(check.value)
    const chosen = await chooseCountry(navigation)
    if (!chosen) return
    country.value = chosen.name
    console.log(`Select country: ${chosen.name}`)
  }
  return (
    <button
      type="button"
      class={`mb-28 flex h-[max(6dvh,48px)] w-full items-center justify-between rounded-30 ps-20 pe-10 text-16 ${boxShadow} ${check.value ? 'outline-2' : ''}`}
      onClick={choose}
    >
      <span class={`truncate ${country.value ? 'text-on-background' : 'text-hint'}`}>
        {country.value || 'Country'}
      </span>
      <ArrowIcon class="shrink-0 text-30 text-secondary" />
    </button>
  )
}

/** Confirms the payment in a dialog. Resolves to `true` after a tap on OK, or to `undefined` after a tap outside. */
const showSuccess = (navigation: Navigation, doctor: string, turn: AnimationControls) =>
  showDialog<true>(navigation, () => <Successful doctor={doctor} turn={turn} />, {
    label: 'Successful',
    class: 'bg-white rounded-20',
  })

function Successful({ doctor, turn }: { doctor: string; turn: AnimationControls }) {
  const navigation = useNavigation()
  return (
    <div class="flex min-h-[45dvh] w-290 max-w-full flex-col items-center justify-evenly gap-16 px-24 py-24 text-center">
      <span class="flex size-64 items-center justify-center rounded-20 bg-primary text-white">
        <Turning controller={turn}>
          <DoctorIcon name="message.svg" class="size-32" />
        </Turning>
      </span>
      <p class="text-22 font-semibold text-primary">Successful</p>
      <p class="font-semibold text-secondary">
        Your appointment booking successfully completed,{doctor} message you soon. {/* sic */}
      </p>
      <Button class="w-240" onTap={() => navigation.pop(true)}>
        OK
      </Button>
    </div>
  )
}
