import type { ComponentChild } from 'preact'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { SlideAnimation, type SlideDirection } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { HomePage } from '../home/HomePage'

interface Service {
  name: string
  color: string
  from: SlideDirection
  logo: ComponentChild
}

const services: readonly Service[] = [
  {
    name: 'Google',
    color: 'bg-[#e31212]',
    from: 'fromLeft',
    logo: <img src="assets/images/fullApps/cabrova/google.svg" alt="" class="size-20" />,
  },
  {
    name: 'Facebook',
    color: 'bg-[#3379e4]',
    from: 'fromBottom',
    logo: (
      <svg viewBox="0 0 20 20" class="size-22 text-white" aria-hidden="true">
        <path
          fill="currentColor"
          d="M11.6 19v-7.6h2.7l.5-3.2h-3.2V6.3c0-.9.4-1.6 1.7-1.6h1.6V2A14 14 0 0 0 12.600 1.800C9.900 1.800 8.300 3.400 8.300 6v2.200H5.500v3.200h2.800V19z"
        />
      </svg>
    ),
  },
  {
    name: 'Twitter',
    color: 'bg-[#38a1f3]',
    from: 'fromRight',
    logo: <img src="assets/images/fullApps/cabrova/twitter.svg" alt="" class="size-20" />,
  },
]

/** Buttons to sign in with a social media account. All of them open the home page at once. */
export function SocialMedia({ slideIn }: { slideIn: AnimationControls }) {
  const navigation = useNavigation()
  return (
    <section aria-label="Sign with social media" class="flex justify-center gap-2 pt-[2dvh]">
      {services.map(({ name, color, from, logo }) => (
        <SlideAnimation
          key={name}
          position={5}
          itemCount={15}
          slideDirection={from}
          animationController={slideIn}
        >
          <button
            type="button"
            aria-label={`Sign in with ${name}`}
            class="dims flex size-48 items-center justify-center"
            onClick={() => navigation.replace(() => <HomePage />)}
          >
            <span class={`flex size-40 items-center justify-center rounded-full ${color}`}>{logo}</span>
          </button>
        </SlideAnimation>
      ))}
    </section>
  )
}

export function SocialMediaText() {
  return <p class="text-center text-15 text-[#7b859a]">Sign with social media</p>
}

export function TermText() {
  return (
    <p class="px-20 text-center text-13 text-[#a2a2a2]">
      By signing up, you are agree with our <span class="text-[#1f59b6] underline">Term &amp; Condition</span>
    </p>
  )
}
