import { BackButton } from '@/toolkit/controls/BackButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { CURRENCYSYMBOL } from '../shared/texts'
import { BuyCoinProcessPage } from './BuyCoinProcessPage'
import { btc, type Coin, coins } from './coins'
import { SellCoinProcessPage } from './SellCoinProcessPage'

const sides = ['sell', 'buy'] as const
type Side = (typeof sides)[number]

interface SellActivityProps {
  tab?: Side
  /** Whether this is shown as a tab of the main page, without a back button. */
  isTab?: boolean
}

/** Lists all coins in two tabs: one to sell coins, one to buy them. */
export function SellActivity({ tab = 'sell', isTab = false }: SellActivityProps) {
  useStatusBar('dark', '--background')
  const pager = usePager(sides.length, { first: sides.indexOf(tab) })
  return (
    <Screen
      class="safe-sides bg-background"
      appBar={
        <>
          <AppBar
            title="Sell / Buy Coins"
            centered
            class="bg-background text-black"
            leading={!isTab && <BackButton />}
          />
          <TabStrip
            chosen={pager.chosen}
            position={pager.position}
            class="border-b-[0.3px] border-[#eee] font-bold tracking-[0.5px]"
            tabClass="flex h-56 grow basis-0 items-center justify-center gap-8 text-deep-grey aria-selected:text-primary-container"
            lineClass="h-2 bg-primary-container"
            tabs={[
              <Tab key="sell" icon="sellcoins" label="Sell Coins" />,
              <Tab key="buy" icon="buycoins" label="Buy Coins" />,
            ]}
          />
        </>
      }
    >
      <Pager pager={pager} class="size-full overflow-hidden">
        {(page) => <CoinChoice side={sides[page] as Side} />}
      </Pager>
    </Screen>
  )
}

const Tab = ({ icon, label }: { icon: string; label: string }) => (
  <>
    <TintedIcon src={`assets/images/fullApps/vaultiq/${icon}.svg`} class="size-[6.25vw] max-h-36 min-w-26" />
    {label}
  </>
)

function CoinChoice({ side }: { side: Side }) {
  const navigation = useNavigation()
  const open = (coin: Coin) => {
    const Page = side === 'sell' ? SellCoinProcessPage : BuyCoinProcessPage
    navigation.push(() => <Page coin={coin} />)
  }
  return (
    <div class="scroll-y size-full">
      <h2 class="title-small py-16 text-center font-semibold text-primary-container sideways:py-6">
        Choose the coins you wish to {side} below
      </h2>
      <div class="grid grid-cols-[repeat(auto-fill,minmax(min(40%,200px),1fr))] gap-x-15 gap-y-12 px-20 pb-[max(20px,var(--bottom-inset))]">
        {coins.map((coin) => (
          <CoinCard
            key={coin.name}
            coin={coin}
            action={side === 'sell' ? 'Sell Now' : 'Buy Now'}
            onTap={() => open(coin)}
          />
        ))}
      </div>
    </div>
  )
}

const CoinCard = ({ coin, action, onTap }: { coin: Coin; action: string; onTap: () => void }) => (
  <button
    type="button"
    class="ink flex aspect-4/5 max-[359px]:aspect-auto flex-col items-start justify-center gap-8 rounded-8 px-16 py-10 font-bold text-white sideways:aspect-auto"
    style={`background:${coin.color}`}
    onClick={onTap}
  >
    <img src={coin.icon} alt="" class="mb-8 size-[12.5vw] max-h-64 max-w-64 sideways:mb-0 sideways:size-36" />
    <span class="body-small">{action}</span>
    <span class="title-medium">
      1$ = {CURRENCYSYMBOL}
      {coin.rate}
    </span>
    <span class="title-medium">{coin.name}</span>
    {coin === btc && (
      <span class="text-10/13 font-normal text-white">(Blockchain, Luno, Coinbase, Remitano etc)</span>
    )}
  </button>
)
