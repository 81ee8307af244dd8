import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { HomePage } from '../home/HomePage'
import { AnimatedFadeAnimation } from '../shared/AnimatedFadeAnimation'
import { BigButton } from '../shared/BigButton'
import { ChoiceButton } from '../shared/ChoiceButton'
import { ExampleField } from '../shared/ExampleField'
import { Page } from '../shared/Page'

/** A form for a new address. Its rows intentionally fade in out of order: the last ones before those in the middle. */
export function CabrovaAddNewAddress() {
  const navigation = useNavigation()
  return (
    <Page
      title="Add New Address"
      class="flex flex-col gap-18 px-(--side) pt-30 pb-[calc(20px+var(--bottom-inset))] text-on-primary"
    >
      <AnimatedFadeAnimation delay={1}>
        <h2 class="text-16 font-semibold">Type of address</h2>
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.3}>
        <AddressList />
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.6} class="flex items-end gap-16">
        <ExampleField label="Pincode" example="400068" class="flex-5" />
        <button
          type="button"
          class="ink flex h-40 flex-7 items-center justify-center gap-6 whitespace-nowrap rounded-8 bg-primary px-8 text-13 font-semibold elevation-2"
        >
          <img src="assets/images/fullApps/cabrova/add.location.svg" alt="" class="size-18" />
          Use my location
        </button>
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.9} class="flex gap-16">
        <ExampleField label="State" example="Maharashtra" class="flex-5" />
        <ExampleField label="City" example="Mumbai" class="flex-6" />
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.12}>
        <ExampleField label="House No or Building Name" example="14, Lotus House" />
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.15}>
        <ExampleField label="Street Name" example="Jasmine Lane, Old Town" />
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.3} class="stays mt-auto">
        <BigButton onTap={() => navigation.replace(() => <HomePage />)}>SAVE ADDRESS</BigButton>
      </AnimatedFadeAnimation>
    </Page>
  )
}

const types = [
  { name: 'Home', icon: 'add.home.svg' },
  { name: 'Work', icon: 'add.work.svg' },
  { name: 'Coffee', icon: 'add.coffee.svg' },
  { name: 'Shopping', icon: 'add.shop.svg' },
]

function AddressList() {
  const chosen = useSignal('Home')
  return (
    <section class="scroll-x -mx-(--side) flex gap-12 px-(--side)" aria-label="Type of address">
      {types.map(({ name, icon }) => (
        <ChoiceButton
          key={name}
          icon={icon}
          chosen={chosen.value === name}
          onChoose={() => {
            chosen.value = name
          }}
        >
          {name}
        </ChoiceButton>
      ))}
    </section>
  )
}
