import { useSignal } from '@preact/signals'
import { useWait } from '@/toolkit/motion/wait'
import { BackGuard, useBackTo } from '@/toolkit/pages/BackGuard'
import { useDrawer } from '@/toolkit/pages/drawer'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { useNavigation } from '@/toolkit/pages/navigation'
import { bounces, rises, showDialog, showMenu, showSheet } from '@/toolkit/pages/overlays'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import { useSplash } from '@/toolkit/pages/splash'
import { Cases, Try } from './Cases'

export function PageCases() {
  const navigation = useNavigation()
  const answer = useSignal('none yet')
  const openDrawer = useDrawer(() => <Question />)
  const ask = async (question: Promise<unknown>) => {
    answer.value = String(await question)
  }
  return (
    <Cases>
      <p>Answer: {answer}</p>
      <Try onTap={() => ask(navigation.push(() => <Plain title="Sliding page" />))}>Slide</Try>
      <Try onTap={() => navigation.push(() => <Plain title="Fading page" />, { animation: 'fade' })}>
        Fade
      </Try>
      <Try onTap={() => navigation.push(() => <Late />)}>Late steps</Try>
      <Try onTap={() => navigation.push(() => <Guarded />)}>Guarded</Try>
      <Try onTap={() => navigation.push(() => <Nested />)}>Nested application</Try>
      <Try onTap={() => navigation.push(() => <Nested back="whole" />)}>Left as a whole</Try>
      <Try onTap={() => navigation.push(() => <Splash />)}>Splash</Try>
      <Try onTap={() => navigation.push(() => <Flight />, { animation: 'none', duration: 500 })}>Flight</Try>
      <div class="size-60 rounded-8 bg-primary" data-shared="square" />
      <Try onTap={() => ask(showDialog(navigation, () => <Question />, { label: 'Question' }))}>Dialog</Try>
      <Try onTap={() => ask(showSheet(navigation, () => <Question />, { label: 'Question' }))}>Sheet</Try>
      <Try onTap={() => showDialog(navigation, () => <Question />, { moves: bounces, duration: 400 })}>
        Bouncing dialog
      </Try>
      <Try onTap={() => showDialog(navigation, () => <Question />, { moves: rises, duration: 300 })}>
        Rising dialog
      </Try>
      <Try onTap={openDrawer}>Drawer</Try>
      <button
        type="button"
        class="ink rounded-8 bg-black/5 px-12 py-8"
        onClick={(event) => ask(showMenu(navigation, event.currentTarget, choices))}
      >
        Open menu
      </button>
      <Try
        onTap={() => {
          showSnackBar('First message')
          showSnackBar('Second message')
        }}
      >
        Two messages
      </Try>
      <Try onTap={() => showSheet(navigation, () => <Order />, { label: 'Basket' })}>
        Message over a sheet
      </Try>
    </Cases>
  )
}

const choices = ['Tea', 'Coffee', 'Cocoa', 'Milk', 'Juice', 'Lemonade', 'Cider', 'Water'].map((label) => ({
  value: label.toLowerCase(),
  label,
}))

function Plain({ title }: { title: string }) {
  const navigation = useNavigation()
  return (
    <Cases>
      <h1 class="text-24">{title}</h1>
      <Try onTap={() => navigation.pop('a result')}>Close with a result</Try>
      {navigation.outer && (
        <Try onTap={() => navigation.outer?.push(() => <Plain title="Outside" />)}>Out of here</Try>
      )}
      <Try onTap={() => navigation.push(() => <Plain title="Next page" />)}>Next</Try>
      <Try onTap={() => showDialog(navigation, () => <Question />, { label: 'Question' })}>Ask</Try>
      <Try onTap={() => navigation.replace(() => <Plain title="Other page" />)}>Replace</Try>
      <Try onTap={() => navigation.popUntil('pages')}>Back to the cases</Try>
      <Try onTap={() => navigation.replaceAbove('nowhere', () => <Plain title="Only page" />)}>
        Clear away all
      </Try>
    </Cases>
  )
}

function Late() {
  const navigation = useNavigation()
  const wait = useWait()
  const start = async () => {
    await wait(1000)
    navigation.push(() => <Plain title="Late page" />)
  }
  return (
    <Cases>
      <Try onTap={start}>Open later</Try>
      <Try onTap={() => navigation.push(() => <Plain title="Covering page" />)}>Cover</Try>
    </Cases>
  )
}

function Guarded() {
  const navigation = useNavigation()
  const refuses = useSignal(true)
  const asked = useSignal('')
  const recordCall = (guard: string, allowsBack: boolean) => () => {
    asked.value += guard
    return allowsBack
  }
  return (
    <BackGuard onBack={async () => recordCall('outer ', !refuses.value)()}>
      <BackGuard onBack={recordCall('inner ', true)}>
        <Cases>
          <p>Asked: {asked}</p>
          <Try
            onTap={() => {
              refuses.value = false
            }}
          >
            Allow back
          </Try>
          <Try onTap={() => navigation.pop()}>Close anyway</Try>
        </Cases>
      </BackGuard>
    </BackGuard>
  )
}

const Nested = ({ back }: { back?: 'whole' }) => (
  <NestedApp
    back={back}
    first="first"
    routes={(name) => ({ name, page: () => <Plain title={`Nested ${name}`} /> })}
    above={() => <FloatingCard />}
  />
)

/** A card above all pages of the nested app. While it is large, going back shrinks it and closes no page. */
function FloatingCard() {
  const navigation = useNavigation()
  const large = useSignal(false)
  const shrink = () => {
    large.value = false
    return false
  }
  return (
    <div class="absolute end-16 bottom-16 space-x-8 rounded-8 bg-white p-8 elevation-8">
      <BackGuard active={large.value} onBack={shrink}>
        <Try onTap={() => navigation.push(() => <Plain title="From the card" />)}>Card</Try>
        <Try
          onTap={() => {
            large.value = !large.value
          }}
        >
          {large.value ? 'Small' : 'Large'}
        </Try>
      </BackGuard>
    </div>
  )
}

const Splash = () => {
  useSplash(1000, () => <HomeAgain />)
  return <p class="p-24 text-24">Splash</p>
}

function HomeAgain() {
  const goBack = useBackTo(() => <Plain title="Fresh home" />)
  return (
    <Cases>
      <Try onTap={goBack}>Back to a fresh home</Try>
    </Cases>
  )
}

const Flight = () => (
  <div class="size-full bg-background pt-400">
    <div class="mx-auto size-200 rounded-8 bg-primary" data-shared="square" />
    <div class="mx-auto size-50 bg-primary" data-shared="square" />
  </div>
)

const Order = () => (
  <div class="space-y-16 p-24">
    <p>One lemon cake</p>
    <div data-bottom-bar>
      <Try onTap={() => showSnackBar('Ordered', { action: { label: 'Undo', onTap: () => {} } })}>Order</Try>
    </div>
  </div>
)

function Question() {
  const navigation = useNavigation()
  return (
    <div class="space-y-16 p-24">
      <p>Really?</p>
      <Try onTap={() => navigation.pop('yes')}>Yes</Try>
    </div>
  )
}
