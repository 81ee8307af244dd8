import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import CartIcon from '~icons/ic/baseline-add-shopping-cart'
import HeartIcon from '~icons/ic/baseline-favorite'
import HomeIcon from '~icons/ic/baseline-home'
import { CaseButton, Cases } from './Cases'

const icons = [HomeIcon, HeartIcon, CartIcon]
const labels = ['Home', 'Favourites', 'Cart']

export function TabFrameCase({ keepMounted = false }) {
  const tab = useSignal(0)
  return (
    <Screen
      bottomBar={
        <TabBar chosen={tab} labels={labels} class="h-56 bg-background elevation-8">
          {(index, isChosen) => {
            const Icon = icons[index] as typeof HomeIcon
            return <Icon class={`text-24 ${isChosen ? 'text-primary' : 'text-black/54'}`} />
          }}
        </TabBar>
      }
    >
      <TabFrame
        chosen={tab}
        keepMounted={keepMounted}
        pages={labels.map((label) => () => <Counter title={label} />)}
      />
    </Screen>
  )
}

function Counter({ title }: { title: string }) {
  const count = useSignal(0)
  return (
    <Cases>
      <h1 class="headline-small">
        {title} {count}
      </h1>
      <CaseButton onTap={() => count.value++}>Count</CaseButton>
    </Cases>
  )
}
