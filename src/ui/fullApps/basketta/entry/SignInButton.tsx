import { useNavigation } from '@/toolkit/pages/navigation'
import { BaskettaHome } from '../home/BaskettaHome'
import { catList } from '../products/categories'
import { pictureFiles } from '../shared/pictures'

/** The shop's first pictures, for the button's `data-preload`: they start to load when the button is touched. */
const shopPictures = pictureFiles('slider_a', ...catList.slice(0, 10), 'apple', 'pineapple')

const accountStyles = {
  apple: { icon: 'assets/images/fullApps/basketta/apple.svg', class: 'bg-heading text-on-primary' },
  google: { icon: 'assets/images/fullApps/basketta/google.svg', class: 'bg-surface text-heading' },
}

interface SignInButtonProps {
  with: keyof typeof accountStyles
  /** The label. If left out, only the account's icon is shown. */
  children?: string
  class?: string
}

/** A button to sign in with an Apple or Google account. A tap replaces the page with the shop. */
export function SignInButton({ with: account, children, class: className = 'w-full' }: SignInButtonProps) {
  const navigation = useNavigation()
  const style = accountStyles[account]
  return (
    <button
      type="button"
      data-preload={shopPictures}
      aria-label={children ?? `Continue with ${account}`}
      class={`dims flex h-48 shrink-0 items-center justify-center gap-8 rounded-4 text-18 button-shadow ${style.class} ${className}`}
      onClick={() => navigation.replace(() => <BaskettaHome />)}
    >
      <img src={style.icon} alt="" class="size-24" />
      {children}
    </button>
  )
}
