import { DashedBorder } from '@/toolkit/controls/dashes'
import { copyText } from '@/toolkit/device/platform'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import { DarkButton } from '../shared/buttons'
import { PlumPage } from '../shared/PlumPage'
import { CURRENCYSYMBOL } from '../shared/texts'

const CODE = 'cdd337baa030'
const BONUS = `${CURRENCYSYMBOL}50`

export function ReferpageActivity() {
  const copy = () =>
    copyText(CODE).then(
      () => showSnackBar('Copied'),
      () => showSnackBar('The code could not be copied'),
    )
  return (
    <PlumPage top={56} bottomBar={<InviteBar onCopy={copy} />}>
      <div class="scroll-y flex size-full flex-col items-center px-20 pb-20 text-center text-white">
        <h1 class="text-26/32 font-bold text-balance">Refer your Friends and Earn</h1>
        <img
          src="assets/images/fullApps/vaultiq/refer.svg"
          alt=""
          class="my-10 min-h-180 w-full flex-1 object-contain sideways:hidden"
        />
        <p class="text-pretty">
          Each member has a unique Vaultiq referral link to share with friends and family and receive{' '}
          <b>{BONUS} Bonus</b> for each of their completed trades. If any one sign-up with this link, you get{' '}
          <b>{BONUS}</b> for every of their completed trades forever!
        </p>
        <button
          type="button"
          class="ink relative mt-15 h-50 w-[calc(100vw-100px)] max-w-420 shrink-0 rounded-8 bg-primary/50 text-center text-16 tracking-[1px]"
          onClick={copy}
        >
          <DashedBorder dashes="4 4" thickness={2} corner={8} class="text-white/50" />
          {CODE}
        </button>
      </div>
    </PlumPage>
  )
}

const InviteBar = ({ onCopy }: { onCopy: () => void }) => (
  <div class="rounded-t-18 bg-white px-column-20 pt-15 pb-[max(15px,var(--bottom-inset))] text-center font-bold tracking-[0.5px] text-primary-container">
    <p>I'm inviting you to join Vaultiq</p>
    <button type="button" class="dims min-h-36 px-12" onClick={onCopy}>
      Here's my code {CODE}
    </button>
    <DarkButton class="title-medium mt-8 h-46 rounded-10 tracking-[1.65px]">Invite</DarkButton>
  </div>
)
