import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import ClockIcon from '~icons/ic/baseline-access-time'
import PinIcon from '~icons/ic/baseline-location-on'
import type { Salon } from '../shared/DataConfig'
import { Picture } from '../shared/pictures'
import { SvgImg } from '../shared/SvgImg'
import { WaveScreen } from '../shared/WaveScreen'
import { WideButton } from '../shared/WideButton'
import { Dot } from './Dot'
import { showSuccessDialog } from './successDialog'
import { Total } from './Total'

interface AppointmentPaymentPageProps {
  salon: Salon
  /** Name of the picture for the selected gender. */
  picture: string
  date: string
  slot: string
}

/**
 * Summarises the appointment and lets the user select a payment method. The services and their price are the same for
 * every appointment.
 */
export function AppointmentPaymentPage(appointment: AppointmentPaymentPageProps) {
  const navigation = useNavigation()
  return (
    <WaveScreen title="Book Appointment" class="px-column-12 pb-15">
      <Summary {...appointment} />
      <PaymentMethods />
      <div class="stays px-3 pt-25">
        <WideButton onTap={() => showSuccessDialog(navigation)}>Continue</WideButton>
      </div>
    </WaveScreen>
  )
}

const Summary = ({ salon, picture, date, slot }: AppointmentPaymentPageProps) => (
  <section class="rounded-10 px-12 py-10 outer-decoration-service">
    <div class="flex items-center gap-12">
      <div class="shrink-0 rounded-10 p-3 outer-decoration">
        <Picture name={picture} class="size-95 rounded-10 object-[87%]" />
      </div>
      <div class="min-w-0 body-small tracking-[0.5px] text-on-secondary">
        <h2 class="title-large font-bold tracking-[0] text-primary">{salon.title}</h2>
        <p class="pt-5">{salon.address}</p>
        <p class="flex items-center gap-3 pt-5">
          <PinIcon class="text-18" />
          1.5 km
        </p>
        <p class="flex flex-wrap gap-x-3 pt-5 text-14/20 text-secondary">
          <b class="text-primary">Services:</b>
          Hair. Nail. Facial
        </p>
      </div>
    </div>
    <Total class="px-10 pt-20" />
    <div class="mx-15 mt-25 mb-15 flex items-center gap-6 rounded-30 px-10 py-12 text-[clamp(12px,3.3vw,14px)] leading-20 font-bold whitespace-nowrap text-on-secondary new-inner-decoration">
      <SvgImg name="btm_calendar" tinted />
      <span>{date}</span>
      <ClockIcon class="ms-auto text-24" />
      <span>{slot}</span>
    </div>
  </section>
)

const methods = [
  { icon: 'debitcard', title: 'Credit/Debit Card', subtitle: 'Ending on 09,2021' },
  { icon: 'bank', title: 'Bank Account', subtitle: 'SBI Account' },
  { icon: 'paypal', title: 'Paypal', subtitle: 'robin@example.com' },
]

function PaymentMethods() {
  const selectedPayment = useSignal(0)
  return (
    <div role="radiogroup" aria-label="Payment Method" class="flex flex-col gap-20">
      <div class="flex justify-between pt-20 title-medium">
        <h2 class="font-bold text-primary">Payment Method</h2>
        <button type="button" class="dims -my-10 py-10 text-[#f44336]">
          +Add New Card
        </button>
      </div>
      {methods.map(({ icon, title, subtitle }, index) => (
        // biome-ignore lint/a11y/useSemanticElements: a radio button with a custom look
        <button
          key={icon}
          type="button"
          role="radio"
          aria-checked={index === selectedPayment.value}
          class="sinks flex items-center gap-16 rounded-10 px-15 py-10 text-start outer-decoration"
          onClick={() => {
            selectedPayment.value = index
          }}
        >
          <SvgImg name={icon} class="size-32" />
          <span class="min-w-0 grow">
            <span class="block title-large font-bold text-primary">{title}</span>
            <span class="text-black/54">{subtitle}</span>
          </span>
          <Dot filled={index === selectedPayment.value} />
        </button>
      ))}
    </div>
  )
}
