import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { homePictures } from '../places/places'
import { Icon } from '../shared/buttons'
import { Picture, pictureFiles } from '../shared/pictures'
import { LinkRow } from './FormPage'
import { SignInActivity } from './SignInActivity'
import { SignUpActivity } from './SignUpActivity'

const networks = [
  { name: 'Facebook', icon: 'fb.svg' },
  { name: 'Twitter', icon: 'twitter.svg' },
  { name: 'Google', icon: 'google.svg' },
  { name: 'Apple', icon: 'apple.svg' },
]

export function LoginActivity() {
  useStatusBar('light')
  const navigation = useNavigation()
  return (
    <main class="relative size-full" data-preload={`${pictureFiles('form')} ${homePictures}`}>
      <Picture name="login" class="edge-to-edge absolute inset-0" />
      <section class="glass-box-curve edge-to-edge absolute inset-x-0 bottom-0 flex min-h-[calc(100dvh-100dvh/1.7)] flex-col pt-50 pb-(--bottom-inset)">
        <button
          type="button"
          class="ink mx-column-30 flex items-center justify-center gap-10 rounded-25 bg-primary py-13 text-25/34 text-white"
          onClick={() => navigation.replace(() => <SignUpActivity />)}
        >
          <Icon name="mail_icon" class="size-26" />
          Sign up
        </button>
        <div class="mx-column-30 mt-20 mb-30 flex justify-between gap-10">
          {networks.map(({ name, icon }) => (
            <button
              key={name}
              type="button"
              aria-label={name}
              class="ink milk flex h-45 w-70 items-center justify-center rounded-50"
            >
              <img src={`assets/images/fullApps/roamara/svg/${icon}`} alt="" class="size-24" />
            </button>
          ))}
        </div>
        <LinkRow
          question="Already have an account?"
          link="Login"
          onTap={() => navigation.replace(() => <SignInActivity />)}
        />
      </section>
    </main>
  )
}
