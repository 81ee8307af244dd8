import './buttons_1.css'
import { vibrate } from '@/toolkit/device/haptics'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { ArrowDiscButton } from './ArrowDiscButton'
import { CartTileButton } from './CartTileButton'
import { DownloadButton } from './DownloadButton'
import { DownloadTabButton } from './DownloadTabButton'
import { FlatCartButton } from './FlatCartButton'
import { GradientButton } from './GradientButton'
import { GradientPillButton } from './GradientPillButton'
import { GradientText } from './GradientText'
import { MyOutlinedButton } from './MyOutlinedButton'
import { OutlinedButton } from './OutlinedButton'
import { PillButton } from './PillButton'
import { ShadowedArrowButton } from './ShadowedArrowButton'
import { SolidButton } from './SolidButton'

const lilacToCream = 'linear-gradient(to right, #7a76b1, #f2edd9)'

/** Twelve buttons in rows of two. */
export function ButtonsScreen_1() {
  useStatusBar('light', '--background')
  return (
    <main class="scroll-y flex size-full flex-col gap-[5dvh] pt-[15dvh] pb-[5dvh] *:flex *:shrink-0 *:items-center *:justify-evenly">
      <div>
        <SolidButton onClick={vibrate}>Get Started</SolidButton>
        <GradientButton onClick={vibrate}>Get Started</GradientButton>
      </div>
      <div>
        <PillButton onClick={vibrate}>Get Started</PillButton>
        <GradientPillButton onClick={vibrate}>Get Started</GradientPillButton>
      </div>
      <div>
        <OutlinedButton onClick={vibrate}>Get Started</OutlinedButton>
        <MyOutlinedButton gradient={lilacToCream} thickness={2} onClick={vibrate}>
          <GradientText gradient={lilacToCream}>Get Started</GradientText>
        </MyOutlinedButton>
      </div>
      <div>
        <ShadowedArrowButton onClick={vibrate}>Get Started</ShadowedArrowButton>
        <FlatCartButton onClick={vibrate}>Shop now</FlatCartButton>
      </div>
      <div>
        <ArrowDiscButton onClick={vibrate}>Get Started</ArrowDiscButton>
        <CartTileButton onClick={vibrate}>Add to cart</CartTileButton>
      </div>
      <div>
        <DownloadButton onClick={vibrate}>Download App</DownloadButton>
        <DownloadTabButton onClick={vibrate}>Download App</DownloadTabButton>
      </div>
    </main>
  )
}
