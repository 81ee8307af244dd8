/** What a card prints as naira for a dollar, and what the page behind it reckons with. They differ. */
interface Offer {
  printed: number
  rate: number
}

export interface Coin {
  name: string
  icon: string
  color: string
  /** On the home, and where all coins stand to choose from. */
  onHome: Offer
  onMarket: Offer
}

const icon = (name: string) => `assets/images/fullApps/vaultiq/${name}.svg`

export const perfectMoney: Coin = {
  name: 'Perfect Money',
  icon: icon('pm'),
  color: '#b05e00',
  onHome: { printed: 50, rate: 10 },
  onMarket: { printed: 10, rate: 50 },
}
export const paxfulBitcoin: Coin = {
  name: 'Paxful Bitcoin',
  icon: icon('paxful'),
  color: '#972eff',
  onHome: { printed: 10, rate: 70 },
  onMarket: { printed: 20, rate: 100 },
}
export const btc: Coin = {
  name: 'BTC',
  icon: icon('btc'),
  color: '#1f6be0',
  onHome: { printed: 15, rate: 20 },
  onMarket: { printed: 30, rate: 10 },
}

export const coins: readonly Coin[] = [
  perfectMoney,
  paxfulBitcoin,
  btc,
  {
    name: 'ETH',
    icon: icon('eth'),
    color: '#12833a',
    onHome: { printed: 100, rate: 30 },
    onMarket: { printed: 40, rate: 20 },
  },
  {
    name: 'LTCT',
    icon: icon('dollersymbol'),
    color: '#d0332f',
    onHome: { printed: 150, rate: 40 },
    onMarket: { printed: 50, rate: 80 },
  },
  {
    name: 'LTC',
    icon: icon('ltc'),
    color: '#d42a72',
    onHome: { printed: 10, rate: 50 },
    onMarket: { printed: 60, rate: 90 },
  },
  {
    name: 'USDT',
    icon: icon('usdt'),
    color: '#854545',
    onHome: { printed: 80, rate: 60 },
    onMarket: { printed: 70, rate: 25 },
  },
]
