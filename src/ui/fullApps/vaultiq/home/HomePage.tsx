import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { HistoryActivity } from '../history/HistoryActivity'
import { NotificationActivity } from '../notifications/NotificationActivity'
import { account } from '../shared/account'
import { ImageWidget } from '../shared/ImageWidget'
import { StatusBarBackground } from '../shared/StatusBarBackground'
import { CURRENCYSYMBOL } from '../shared/texts'
import { SellActivity } from '../trading/SellActivity'
import { CoinCards } from './CoinCards'
import { greeting } from './greeting'
import { ImageSliderWidget } from './ImageSliderWidget'
import { TradeList, TransactionList } from './RecentLists'

export function HomePage({ onMenu }: { onMenu: () => void }) {
  useStatusBar('light', '--primary')
  const navigation = useNavigation()
  const openCoins = () => navigation.push(() => <SellActivity />)
  return (
    <div class="scroll-y px-safe size-full pb-20 text-primary-container">
      <StatusBarBackground />
      <Header onMenu={onMenu} />
      <BuyOrSell />
      <ImageSliderWidget />
      <Heading title="Sell Coins" onMore={openCoins} />
      <CoinCards />
      <Heading title="Recent Transactions" onMore={() => navigation.push(() => <HistoryActivity />)} />
      <TransactionList />
      <Heading
        title="Trades History"
        onMore={() => navigation.push(() => <HistoryActivity tab="trades" />)}
      />
      <TradeList />
    </div>
  )
}

const Header = ({ onMenu }: { onMenu: () => void }) => (
  <header class="edge-to-edge safe-sides plum-gradient rounded-b-30 px-12 pt-(--top-inset) pb-64 text-white">
    <Buttons onMenu={onMenu} />
    <div class="sideways:flex sideways:items-center">
      <div class="flex items-center gap-15 px-8 pt-10">
        <ImageWidget image={account.avatar} class="size-60 rounded-full border border-white/80" />
        <div class="font-bold">
          <p>{greeting(new Date().getHours())}</p>
          <p class="title-large font-bold">{account.name}</p>
        </div>
      </div>
      <div class="grid grid-cols-2 px-8 pt-20 sideways:grow sideways:ps-40 sideways:pt-10">
        <Balance label="Wallet Balance" amount={account.walletbalance} />
        <Balance label="Banking Balance" amount={account.bankbalance} />
      </div>
    </div>
  </header>
)

function Buttons({ onMenu }: { onMenu: () => void }) {
  const navigation = useNavigation()
  return (
    <div class="flex justify-between">
      <button
        type="button"
        aria-label="Menu"
        class="dims flex size-56 items-center justify-center"
        onClick={onMenu}
      >
        <TintedIcon src="assets/images/fullApps/vaultiq/drawer_button.svg" class="size-40" />
      </button>
      <button
        type="button"
        aria-label="2 Notifications"
        class="dims relative flex size-56 items-center justify-center"
        onClick={() => navigation.push(() => <NotificationActivity />)}
      >
        <TintedIcon src="assets/images/fullApps/vaultiq/notification_button.svg" class="size-40" />
        <span class="absolute end-2 top-2 flex size-20 items-center justify-center rounded-full bg-error text-10">
          2
        </span>
      </button>
    </div>
  )
}

const Balance = ({ label, amount }: { label: string; amount: string }) => (
  <p class="text-white/70">
    {label}
    <span class="mt-4 block text-22/28">
      {CURRENCYSYMBOL} <span class="font-medium text-white">{amount}</span>
    </span>
  </p>
)

/** A card with two buttons, which overlaps the bottom edge of the header. */
function BuyOrSell() {
  const navigation = useNavigation()
  return (
    <section class="relative mx-20 -mt-36 mb-20 flex rounded-10 bg-white elevation-4">
      <CoinsButton icon="buycoins" onTap={() => navigation.push(() => <SellActivity tab="buy" />)}>
        Buy Coins
      </CoinsButton>
      <span class="my-16 w-1 bg-primary-container/15" />
      <CoinsButton icon="sellcoins" onTap={() => navigation.push(() => <SellActivity />)}>
        Sell Coins
      </CoinsButton>
    </section>
  )
}

const CoinsButton = ({ icon, onTap, children }: { icon: string; onTap: () => void; children: string }) => (
  <button
    type="button"
    class="ink flex h-72 grow basis-0 items-center justify-center gap-10 rounded-10 text-16 font-bold"
    onClick={onTap}
  >
    <img src={`assets/images/fullApps/vaultiq/${icon}.svg`} alt="" class="size-[6.25vw] max-h-36 min-w-26" />
    {children}
  </button>
)

const Heading = ({ title, onMore }: { title: ComponentChildren; onMore: () => void }) => (
  <div class="flex items-center justify-between ps-20 pe-12">
    <h2 class="title-medium font-semibold">{title}</h2>
    <button type="button" class="ink h-44 rounded-4 px-8" onClick={onMore}>
      More
    </button>
  </div>
)
