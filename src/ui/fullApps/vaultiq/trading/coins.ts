export interface Coin {
  name: string
  icon: string
  color: string
  /** Naira per US dollar. */
  rate: number
}

const icon = (name: string) => `assets/images/fullApps/vaultiq/${name}.svg`

export const perfectMoney: Coin = { name: 'Perfect Money', icon: icon('pm'), color: '#ffa22e', rate: 50 }
export const paxfulBitcoin: Coin = {
  name: 'Paxful Bitcoin',
  icon: icon('paxful'),
  color: '#972eff',
  rate: 100,
}
export const btc: Coin = { name: 'BTC', icon: icon('btc'), color: '#2e81ff', rate: 10 }

export const coins: readonly Coin[] = [
  perfectMoney,
  paxfulBitcoin,
  btc,
  { name: 'ETH', icon: icon('eth'), color: '#1eb648', rate: 20 },
  { name: 'LTCT', icon: icon('dollersymbol'), color: '#f95551', rate: 80 },
  { name: 'LTC', icon: icon('ltc'), color: '#ff4b95', rate: 90 },
  { name: 'USDT', icon: icon('usdt'), color: '#854545', rate: 25 },
]
