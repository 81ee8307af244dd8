import { signal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AppButton } from '../shared/AppButton'
import { HotelPage } from '../shared/HotelPage'
import { imagePath } from '../shared/RoundedImageView'

const contacts = [
  { via: 'via SMS', address: '+1 111 ******99', icon: 'sms.svg' },
  { via: 'via Email', address: 'no***@example.com', icon: 'mail.svg' },
]

/** Index of the selected contact. Declared outside the component, so that it is kept until the app is closed. */
const currentIndex = signal(0)

export function ForgotPassword() {
  const navigation = useNavigation()
  return (
    <HotelPage
      title="Forgot password"
      class="px-(--side) sideways:grid sideways:grid-cols-[1fr_2fr] sideways:content-start sideways:gap-x-30 sideways:[--side:30px]"
    >
      <img
        src={`${imagePath}lock.png`}
        alt=""
        class="mx-auto mb-20 size-250 short:mb-12 short:size-130 sideways:row-span-4 sideways:size-full sideways:max-h-250 sideways:object-contain"
      />
      <p class="font-bold">Select which contact details should we use to reset your password</p>
      {contacts.map((contact, index) => (
        <BorderBox
          key={contact.via}
          {...contact}
          chosen={index === currentIndex.value}
          onTap={() => {
            currentIndex.value = index
          }}
        />
      ))}
      <AppButton
        text="Continue"
        class="mt-30 short:mt-20 sideways:mt-12"
        onTap={() => navigation.push('/otpScreen')}
      />
    </HotelPage>
  )
}

interface BorderBoxProps {
  via: string
  address: string
  icon: string
  chosen: boolean
  onTap: () => void
}

const BorderBox = ({ via, address, icon, chosen, onTap }: BorderBoxProps) => (
  <button
    type="button"
    aria-pressed={chosen}
    class="ink mt-20 flex h-130 short:h-110 w-full items-center gap-20 rounded-15 border-2 border-secondary px-10 transition-colors aria-pressed:border-primary sideways:mt-12 sideways:h-80"
    onClick={onTap}
  >
    <span class="flex size-100 shrink-0 items-center justify-center rounded-full bg-primary-container sideways:size-60">
      <img src={`${imagePath}${icon}`} alt="" class="size-40" />
    </span>
    <span class="min-w-0 space-y-10">
      <span class="block truncate text-on-secondary">{via}</span>
      <span class="block truncate font-bold">{address}</span>
    </span>
  </button>
)
