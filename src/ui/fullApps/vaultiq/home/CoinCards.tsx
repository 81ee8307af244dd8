import { useNavigation } from '@/toolkit/pages/navigation'
import { CURRENCYSYMBOL } from '../shared/texts'
import { coins } from '../trading/coins'
import { SellCoinProcessPage } from '../trading/SellCoinProcessPage'

/** A scrollable row of coins. A tap on a card opens the page to sell that coin. */
export function CoinCards() {
  const navigation = useNavigation()
  return (
    <div class="scroll-x mb-10 flex gap-10 px-20">
      {coins.map((coin) => (
        <button
          key={coin.name}
          type="button"
          class="ink flex h-90 w-210 shrink-0 items-center justify-between rounded-t-3 rounded-b-15 px-15 text-white"
          style={`background:${coin.color}`}
          onClick={() => navigation.push(() => <SellCoinProcessPage coin={coin} />)}
        >
          <span>
            <span class="block text-20/28">
              1$ = {CURRENCYSYMBOL}
              {coin.rate}
            </span>
            <span class="font-bold">{coin.name}</span>
          </span>
          <img src={coin.icon} alt="" class="size-[12.5vw] max-h-64 max-w-64" />
        </button>
      ))}
    </div>
  )
}
