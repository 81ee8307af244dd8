import type { ComponentChildren } from 'preact'
import { formatDecimal } from '@/toolkit/texts/numbers'
import CheckIcon from '~icons/ic/baseline-check-circle'
import { EaseInWidget } from '../shared/buttons'
import { PlumPage } from '../shared/PlumPage'
import type { Coin } from './coins'

interface CoinPageProps {
  coin: Coin
  onOk: () => void
  children: ComponentChildren
}

/** The layout of the pages to sell or buy a coin: the coin at the top, the form, and an OK button at the end. */
export function CoinPage({ coin, onOk, children }: CoinPageProps) {
  return (
    <PlumPage closes top={56}>
      <div class="scroll-y fades-out-above size-full px-column-20 pb-[max(20px,var(--bottom-inset))] text-white">
        <div class="title-large flex flex-col items-center gap-4 pt-10 pb-30 text-center font-bold sideways:flex-row sideways:justify-center sideways:gap-12 sideways:pb-10">
          <img
            src={coin.icon}
            alt=""
            class="mb-8 size-[12.5vw] max-h-64 max-w-64 sideways:mb-0 sideways:size-36"
          />
          <p>1$ = {formatDecimal(coin.rate)}</p>
          <h1 class="text-white/70">{coin.name}</h1>
        </div>
        {children}
        {/* On a phone in landscape, the button is pinned beside the form, so that it stays in view. */}
        <div class="flex justify-end pt-20 sideways:sticky sideways:bottom-0 sideways:ms-auto sideways:-me-90 sideways:w-fit">
          <EaseInWidget label="OK" onPress={onOk}>
            <img
              src="assets/images/fullApps/vaultiq/okay.png"
              alt=""
              class="size-[12.5vw] max-h-64 min-h-48 max-w-64 min-w-48 brightness-0 invert"
            />
          </EaseInWidget>
        </div>
      </div>
    </PlumPage>
  )
}

/** A hint with an icon before it. */
export function Notice({
  icon: Icon = CheckIcon,
  children,
}: {
  icon?: typeof CheckIcon
  children: ComponentChildren
}) {
  return (
    <p class="body-small flex gap-8 pt-16 text-white/60">
      <Icon class="mt-1 text-17 text-white" />
      <span>{children}</span>
    </p>
  )
}
