import { useSignal } from '@preact/signals'
import { useWait } from '@/toolkit/motion/wait'
import { BackGuard, useBackTo } from '@/toolkit/pages/BackGuard'
import { useDrawer } from '@/toolkit/pages/drawer'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { useNavigation } from '@/toolkit/pages/navigation'
import { bounces, rises, showDialog, showMenu, showSheet } from '@/toolkit/pages/overlays'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import { useSplash } from '@/toolkit/pages/splash'
import { CaseButton, Cases } from './Cases'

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
      <CaseButton onTap={() => ask(navigation.push(() => <Plain title="Sliding page" />))}>Slide</CaseButton>
      <CaseButton onTap={() => navigation.push(() => <Plain title="Fading page" />, { animation: 'fade' })}>
        Fade
      </CaseButton>
      <CaseButton onTap={() => navigation.push(() => <Late />)}>Late steps</CaseButton>
      <CaseButton onTap={() => navigation.push(() => <Guarded />)}>Guarded</CaseButton>
      <CaseButton onTap={() => navigation.push(() => <Nested />)}>Nested application</CaseButton>
      <CaseButton onTap={() => navigation.push(() => <Nested back="whole" />)}>Left as a whole</CaseButton>
      <CaseButton onTap={() => navigation.push(() => <Splash />)}>Splash</CaseButton>
      <CaseButton onTap={() => navigation.push(() => <Flight />, { animation: 'none', duration: 500 })}>
        Flight
      </CaseButton>
      <div class="size-60 rounded-8 bg-primary" data-shared="square" />
      <CaseButton onTap={() => ask(showDialog(navigation, () => <Question />, { label: 'Question' }))}>
        Dialog
      </CaseButton>
      <CaseButton onTap={() => ask(showSheet(navigation, () => <Question />, { label: 'Question' }))}>
        Sheet
      </CaseButton>
      <CaseButton onTap={() => showDialog(navigation, () => <Question />, { moves: bounces, duration: 400 })}>
        Bouncing dialog
      </CaseButton>
      <CaseButton onTap={() => showDialog(navigation, () => <Question />, { moves: rises, duration: 300 })}>
        Rising dialog
      </CaseButton>
      <CaseButton onTap={openDrawer}>Drawer</CaseButton>
      <button
        type="button"
        class="ink rounded-8 bg-black/5 px-12 py-8"
        onClick={(event) => ask(showMenu(navigation, event.currentTarget, choices))}
      >
        Open menu
      </button>
      <CaseButton
        onTap={() => {
          showSnackBar('First message')
          showSnackBar('Second message')
        }}
      >
        Two messages
      </CaseButton>
      <CaseButton onTap={() => showSheet(navigation, () => <Order />, { label: 'Basket' })}>
        Message over a sheet
      </CaseButton>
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
      <CaseButton onTap={() => navigation.pop('a result')}>Close with a result</CaseButton>
      {navigation.outer && (
        <CaseButton onTap={() => navigation.outer?.push(() => <Plain title="Outside" />)}>
          Out of here
        </CaseButton>
      )}
      <CaseButton onTap={() => navigation.push(() => <Plain title="Next page" />)}>Next</CaseButton>
      <CaseButton onTap={() => showDialog(navigation, () => <Question />, { label: 'Question' })}>
        Ask
      </CaseButton>
      <CaseButton onTap={() => navigation.replace(() => <Plain title="Other page" />)}>Replace</CaseButton>
      <CaseButton onTap={() => navigation.popUntil('pages')}>Back to the cases</CaseButton>
      <CaseButton onTap={() => navigation.replaceAbove('nowhere', () => <Plain title="Only page" />)}>
        Clear away all
      </CaseButton>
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
      <CaseButton onTap={start}>Open later</CaseButton>
      <CaseButton onTap={() => navigation.push(() => <Plain title="Covering page" />)}>Cover</CaseButton>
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
          <CaseButton
            onTap={() => {
              refuses.value = false
            }}
          >
            Allow back
          </CaseButton>
          <CaseButton onTap={() => navigation.pop()}>Close anyway</CaseButton>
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
        <CaseButton onTap={() => navigation.push(() => <Plain title="From the card" />)}>Card</CaseButton>
        <CaseButton
          onTap={() => {
            large.value = !large.value
          }}
        >
          {large.value ? 'Small' : 'Large'}
        </CaseButton>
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
      <CaseButton onTap={goBack}>Back to a fresh home</CaseButton>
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
      <CaseButton onTap={() => showSnackBar('Ordered', { action: { label: 'Undo', onTap: () => {} } })}>
        Order
      </CaseButton>
    </div>
  </div>
)

function Question() {
  const navigation = useNavigation()
  return (
    <div class="space-y-16 p-24">
      <p>Really?</p>
      <CaseButton onTap={() => navigation.pop('yes')}>Yes</CaseButton>
    </div>
  )
}
