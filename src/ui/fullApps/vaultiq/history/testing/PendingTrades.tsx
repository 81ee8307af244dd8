import { useNavigation } from '@/toolkit/pages/navigation'
import { type Transaction, transactions } from '../../shared/transactions'
import { TradeDetail } from '../TradeDetail'

const pending = (crypto_currency_type: string, qr_code = ''): Transaction => ({
  ...(transactions[0] as Transaction),
  status: ' PENDING ',
  crypto_currency_type,
  qr_code,
})

const trades = {
  'By address': pending('BTC'),
  'On no page': pending('Perfect Money', '  '),
  'By a script': pending('Paxful Bitcoin', 'javascript:alert(1)'),
  'On a page': pending('PERFECT MONEY', 'https://pay.example/trade'),
}

/** Lists pending trades for the end-to-end tests, since all trades in the demo are completed. */
export function PendingTrades() {
  const navigation = useNavigation()
  return (
    <main>
      {Object.entries(trades).map(([name, trade]) => (
        <button
          key={name}
          type="button"
          class="block h-48"
          onClick={() => navigation.push(() => <TradeDetail trade={trade} />)}
        >
          {name}
        </button>
      ))}
    </main>
  )
}
