import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { CustomBottomNavigationBar } from '../home/CustomBottomNavigationBar'
import { SimpleButton } from '../shared/SimpleButton'
import { Or } from './Or'

interface FormPageProps {
  title: string
  /** Classes that set the space between, above and below the fields. */
  class: string
  /** The fields. Their text isn't checked. */
  children: ComponentChildren
}

/** The layout of the sign-up and login pages. On a phone in landscape, the logo is beside the form. */
export function FormPage({ title, class: className, children }: FormPageProps) {
  useStatusBar('dark')
  const navigation = useNavigation()
  return (
    <main class="scroll-y size-full">
      <div class="flex min-h-full flex-col items-center justify-center py-(--top-inset) sideways:flex-row sideways:gap-20">
        <div class="flex flex-col items-center">
          <TintedIcon src="assets/images/fullApps/music/logo.svg" class="size-150 text-primary" />
          <h1 class="py-10 text-20/24 font-bold">{title}</h1>
        </div>
        <div class="flex w-full flex-col items-center sideways:w-auto">
          <div class={`flex flex-col sideways:gap-10 sideways:py-0 ${className}`}>{children}</div>
          <SimpleButton
            class="form-row bg-primary text-white"
            onButtonPressed={() => navigation.replace(() => <CustomBottomNavigationBar />)}
          >
            Continue
          </SimpleButton>
          <Or />
          <div class="flex gap-15 pt-10">
            <Logo name="apple_logo" />
            <Logo name="google_logo" />
          </div>
        </div>
      </div>
    </main>
  )
}

const Logo = ({ name }: { name: string }) => (
  <img
    src={`assets/images/fullApps/music/${name}.png`}
    alt=""
    class="size-50 rounded-10 border border-black/87 p-11"
  />
)
