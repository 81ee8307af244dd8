import { useNavigation } from '@/toolkit/pages/navigation'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import type { Transaction } from '../shared/transactions'
import { Detail, DetailCards } from './DetailCards'
import { QRDetailActivity } from './QRDetailActivity'
import { SellWebviewActivity } from './SellWebviewActivity'
import { webUrl } from './webUrl'

/** Trades in these currencies are paid for on a web page. For all others, the user sends coins to an address. */
const paidOnTheWeb = ['perfect money', 'paxful bitcoin']

/** Shows the details of a trade. While the trade is pending, a tap on its status opens the payment page. */
export function TradeDetail({ trade }: { trade: Transaction }) {
  const navigation = useNavigation()
  const coin = trade.crypto_currency_type?.trim() ?? ''
  const isPending = trade.status.trim().toLowerCase() === 'pending'
  const pay = () => {
    if (!paidOnTheWeb.includes(coin.toLowerCase()))
      return navigation.replace(() => <QRDetailActivity trade={trade} />)
    const url = webUrl(trade.qr_code)
    if (url) navigation.replace(() => <SellWebviewActivity url={url} coin={coin} />)
    else showSnackBar('Rediraction Data not Found') // sic
  }
  return (
    <DetailCards
      title="Trade Details"
      record={trade}
      amount={trade.naira_amount}
      dateLabel="Trade Date"
      onStatusTap={isPending ? pay : undefined}
    >
      <Detail label="Trade Type">{trade.trade_type?.toUpperCase()}</Detail>
      <Detail label="Crypto Amount">
        {trade.crypto_amount} {trade.crypto_currency_type}
      </Detail>
    </DetailCards>
  )
}
