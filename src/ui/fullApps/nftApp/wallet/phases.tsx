import type { ComponentChildren } from 'preact'
import { Headline } from '../entry/FormPage'
import { LoginBox, password } from '../shared/LoginBox'
import { StepHeader } from './StepHeader'

/** Vertical space that shrinks on short screens. */
const Gap = ({ class: className }: { class: string }) => <div class={`min-h-8 ${className}`} />

interface PhaseLayoutProps {
  step: number
  title: string
  text: string
  children: ComponentChildren
}

/** Shows a phase's controls below its title and text or, on a phone in landscape, beside them. */
const PhaseLayout = ({ step, title, text, children }: PhaseLayoutProps) => (
  <div class="flex min-h-0 grow flex-col sideways:grid sideways:grid-cols-2 sideways:[--side:30px]">
    <div class="contents sideways:flex sideways:flex-col">
      <Headline title={title} text={text} />
      <Gap class="basis-[9dvh]" />
      <StepHeader current={step} />
    </div>
    <div class="contents sideways:flex sideways:flex-col sideways:justify-center">{children}</div>
  </div>
)

export function PhaseOne() {
  return (
    <PhaseLayout step={0} title="Secure Your NFT!" text="Join our marketplace">
      <Gap class="basis-[8dvh]" />
      <LoginBox {...password} />
      <LoginBox {...password} hint="Re-type Password" topMargin="pt-[3dvh]" />
    </PhaseLayout>
  )
}

export function PhaseSecond() {
  return (
    <PhaseLayout
      step={1}
      title="Secure Your Password!"
      text="Write to down on a paper and keep it in a safe place" // sic
    >
      <Gap class="basis-[8dvh]" />
      <p class="px-(--side) pb-20">
        Write down your Secret Recovery Phase on a piece of paper and store in safe place.
      </p>
      <PhraseGrid count={6} />
    </PhaseLayout>
  )
}

export function PhaseThird() {
  return (
    <PhaseLayout
      step={2}
      title="Confirm secret Phrase!"
      text="Select earch word in the order it was presented to you" // sic
    >
      <Gap class="basis-[4dvh]" />
      <div class={`tabular-nums ${phraseGrid}`}>
        {[1, 2, 3, 4].map((number) => (
          <p key={number} class="flex aspect-5/1 items-center justify-center gap-4">
            {number}.
            <span class="h-full w-120 rounded-10 border border-on-secondary bg-on-secondary/20" />
          </p>
        ))}
      </div>
      <Gap class="basis-[6dvh]" />
      <PhraseGrid count={4} />
    </PhaseLayout>
  )
}

const phraseGrid = 'grid shrink-0 grid-cols-2 gap-x-1 gap-y-10 px-[calc(var(--side)-20px)]'

const PhraseGrid = ({ count }: { count: number }) => (
  <div class={phraseGrid}>
    {Array.from({ length: count }, (_, index) => (
      <p
        key={index}
        class="mx-20 flex aspect-[4/1] items-center justify-center rounded-10 border border-on-secondary"
      >
        Let'sGet
      </p>
    ))}
  </div>
)
