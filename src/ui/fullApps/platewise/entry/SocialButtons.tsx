import { PressButton } from '@/toolkit/controls/PressButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { goToMainPage } from '../home/MainHomePage'

const services = [
  { name: 'Facebook', picture: 'assets/images/fullApps/platewise/button__facebook.png' },
  { name: 'Google', picture: 'assets/images/fullApps/platewise/button_google.png' },
  { name: 'Apple', picture: 'assets/images/fullApps/platewise/button_apple.png' },
]

/** Buttons to sign in with an account of another service. The line above has the colour of the surrounding text. */
export function SocialButtons() {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col gap-16">
      <p class="title-medium flex items-center gap-12 before:h-1 before:grow before:bg-current after:h-1 after:grow after:bg-current">
        sign in with
      </p>
      <div class="mx-auto flex w-full max-w-480 justify-evenly">
        {services.map(({ name, picture }) => (
          <PressButton
            key={name}
            label={`Sign in with ${name}`}
            class="rounded-14 elevation-2"
            onPress={() => goToMainPage(navigation)}
          >
            <img
              src={picture}
              alt=""
              class="block h-52 w-104 max-w-[28vw] sideways:max-w-[13vw] sideways:rounded-14 sideways:object-cover"
            />
          </PressButton>
        ))}
      </div>
    </div>
  )
}
