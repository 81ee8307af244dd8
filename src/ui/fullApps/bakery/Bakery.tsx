import { useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import './bakery.css'
import { CakeScreen } from './CakeScreen'
import { type Cake, cakes } from './cakes'

/** The demo's first screen, with today's cakes. */
export function Bakery() {
  const navigation = useNavigation()
  const greeting = useSignal('Fresh every morning')
  const open = async (cake: Cake) => {
    const name = await navigation.push<string>(() => <CakeScreen cake={cake} />)
    if (name) greeting.value = `Thank you, ${name}!`
  }
  return (
    <Screen appBar={<AppBar title="Bakery" leading={<BackButton />} />}>
      <div class="scroll-y size-full space-y-16 p-20">
        <p class="title-medium">{greeting}</p>
        {cakes.map((cake) => (
          <CakeCard key={cake.name} cake={cake} onTap={() => open(cake)} />
        ))}
      </div>
    </Screen>
  )
}

const CakeCard = ({ cake, onTap }: { cake: Cake; onTap: () => void }) => (
  <button
    type="button"
    class="ink flex w-full items-center gap-16 rounded-20 bg-surface p-16 elevation-2"
    onClick={onTap}
  >
    <img src={cake.picture} alt="" class="w-120" data-shared={cake.name} />
    <span class="grow text-18 font-medium">{cake.name}</span>
    <span class="text-16 text-primary">{cake.price.toFixed(2)}</span>
  </button>
)
