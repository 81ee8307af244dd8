import { Screen } from '@/toolkit/controls/Screen'
import { copyText } from '@/toolkit/device/platform'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import { SetAppbar } from '../shared/SetAppbar'
import { CURRENCYSYMBOL } from '../shared/texts'
import type { Transaction } from '../shared/transactions'
import { webUrl } from './webUrl'

/** Shows the address to which the user has to send the coins of a pending trade. */
export function QRDetailActivity({ trade }: { trade: Transaction }) {
  const coin = trade.crypto_currency_type?.trim()
  const address = trade.to_wallet_address ?? ''
  const copy = () =>
    copyText(address).then(
      () => showSnackBar('Address copied'),
      () => showSnackBar('The address could not be copied'),
    )
  return (
    <Screen appBar={<SetAppbar title="Trade Address" />} class="bg-[#f1f1f1]">
      <div class="scroll-y flex size-full flex-col px-column-20 pt-5 pb-[max(20px,var(--bottom-inset))] text-center">
        <h2 class="title-large pt-15 font-bold text-balance text-primary-container">
          Current {coin} Rate is {CURRENCYSYMBOL}10 per Dollar!
        </h2>
        <p class="pt-10 pb-4 text-15 font-bold text-black">
          {trade.crypto_amount} {coin}
        </p>
        <p class="body-small">
          Please make your payment to your unique trade address below, we will automatically detect how much
          you sent and credit your bank!.
        </p>
        <p class="body-small mt-10 rounded-10 border-[0.5px] border-primary-container px-5 py-12 font-bold break-all text-primary select-text">
          {address}
        </p>
        <button
          type="button"
          class="ink mx-auto mb-5 h-44 rounded-4 px-12 text-primary-container underline"
          onClick={copy}
        >
          Copy Address
        </button>
        <p class="py-10 font-bold text-primary-container">or scan the below QR Code to pay.</p>
        <QRPicture url={webUrl(trade.qr_code)} />
      </div>
    </Screen>
  )
}

/** Shows a placeholder until the QR code has loaded and fades in over it. Without a QR code, the placeholder stays. */
const QRPicture = ({ url }: { url?: string }) => (
  <div class="relative mx-auto size-240 shrink-0">
    <img src="assets/images/fullApps/vaultiq/placeholder.png" alt="" class="size-full" />
    {url && (
      <img
        src={url}
        alt="QR code"
        class="absolute inset-0 size-full object-contain opacity-0 transition-opacity duration-700"
        onLoad={({ currentTarget }) => currentTarget.classList.remove('opacity-0')}
      />
    )}
  </div>
)
