import type { ComponentChild, ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { goHome } from '../bottombar/BottomPage'

interface EntryPageProps {
  title: string
  /** The `blur` overlay from `useBlurredSheets`, rendered on top of the whole page. */
  above?: ComponentChild
  children: ComponentChildren
}

/** The layout of the sign-in and sign-up pages: a title bar with a back button, and a form below it. */
export function EntryPage({ title, above, children }: EntryPageProps) {
  useStatusBar('dark', '--secondary')
  const navigation = useNavigation()
  return (
    <main class="relative size-full bg-secondary">
      <div class="scroll-y size-full px-column-20 pb-[calc(20px+var(--bottom-inset))] sideways:px-50">
        <header class="relative flex h-[calc(80px+var(--top-inset))] sideways:h-60 items-center justify-center pt-(--top-inset)">
          {/* After a password change, the sign-in page is the only open page. Going back then opens the catalogue. */}
          <BackButton class="absolute -start-12" onTap={() => navigation.back()} />
          <h1 class="text-20">{title}</h1>
        </header>
        {children}
      </div>
      {above}
    </main>
  )
}

const services = [
  { name: 'Google', logo: 'google.svg', color: 'bg-accent' },
  { name: 'Facebook', logo: 'facebook.svg', color: 'bg-[#3379e4]' },
  { name: 'Twitter', logo: 'twitter.svg', color: 'bg-[#38a1f3]' },
]

export function SocialMedia() {
  const navigation = useNavigation()
  return (
    <div class="flex justify-center gap-10">
      {services.map(({ name, logo, color }) => (
        <button
          key={name}
          type="button"
          aria-label={name}
          class={`dims relative flex size-40 items-center justify-center rounded-full hit-slop-5 ${color}`}
          onClick={() => goHome(navigation)}
        >
          <img src={`assets/images/fullApps/nestora/${logo}`} alt="" class="size-20" />
        </button>
      ))}
    </div>
  )
}

interface AccountTextProps {
  question: string
  answer: string
  onTap: () => void
}

export function AccountText({ question, answer, onTap }: AccountTextProps) {
  return (
    <p class="flex items-center justify-center text-14">
      {question}
      <button type="button" class="dims min-h-44 ps-4 font-bold" onClick={onTap}>
        {answer}
      </button>
    </p>
  )
}
