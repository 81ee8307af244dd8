import { type Signal, useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { EaseInWidget, EnDisButton } from '../shared/buttons'
import { PageBar } from '../shared/PlumPage'
import { Signup_Page2 } from './Signup_Page2'
import { TermsLink } from './TermsLink'

/** The trading experience that the user selects at sign-up. Empty until a card is tapped. */
export type TraderLevel = '' | 'amateur' | 'pro'

/** The first step of the sign-up. It accepts any input: the names and the level may stay empty. */
export function Signup_Page1() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  const level = useSignal<TraderLevel>('')
  return (
    <main class="scroll-y relative size-full bg-background">
      <PageBar class="text-primary-container" />
      <div class="px-column-20 pt-[calc(112px+var(--top-inset))] pb-30 sideways:pt-[calc(56px+var(--top-inset))] sideways:pb-10">
        <div class="sideways:flex sideways:gap-10 sideways:*:grow">
          <NameField hint="First Name" />
          <NameField hint="Last Name" />
        </div>
        <div class="flex gap-10">
          <LevelCard level="amateur" name="Amateur" subLabel="Beginner" chosen={level} />
          <LevelCard level="pro" name="Pro" subLabel="Expert" chosen={level} />
        </div>
        <p class="pt-42 text-primary/50 sideways:pt-16">
          By continuing you agree to our <TermsLink title="Terms And Condition" /> and{' '}
          <TermsLink title="Privacy Policy" />
        </p>
        <div class="pt-17">
          <EnDisButton
            class="text-on-secondary"
            onPress={() => navigation.push(() => <Signup_Page2 type={level.peek()} />)}
          >
            CONTINUE
          </EnDisButton>
        </div>
      </div>
    </main>
  )
}

const NameField = ({ hint }: { hint: string }) => (
  <div class="space-y-8 pb-30 sideways:pb-16">
    <p class="label-large font-bold text-primary">Please Enter your {hint}</p>
    <Field
      hint={hint}
      capitals="words"
      nextOnEnter
      class="flex h-52 items-center rounded-15 bg-secondary px-12"
      inputClass="text-16 text-primary-container placeholder:text-primary-container/50"
    />
  </div>
)

interface LevelCardProps {
  level: TraderLevel
  name: string
  subLabel: string
  chosen: Signal<TraderLevel>
}

function LevelCard({ level, name, subLabel, chosen }: LevelCardProps) {
  const isChosen = chosen.value === level
  return (
    <EaseInWidget
      onPress={() => {
        chosen.value = level
      }}
      class={`flex grow basis-0 items-center gap-10 rounded-15 border bg-secondary py-8 ps-10 pe-5 font-poppins transition-colors ${isChosen ? 'border-primary-container' : 'border-secondary'}`}
    >
      <TintedIcon
        src={`assets/images/fullApps/vaultiq/enable_${level}.svg`}
        class={`size-[10vw] max-h-56 max-w-56 ${isChosen ? 'text-primary-container' : 'text-on-secondary'}`}
      />
      <span>
        <span
          class={`label-large block ${isChosen ? 'text-primary-container' : 'text-primary-container/70'}`}
        >
          {name}
        </span>
        <span class={`body-small block ${isChosen ? 'text-primary' : 'text-on-secondary'}`}>{subLabel}</span>
      </span>
    </EaseInWidget>
  )
}
