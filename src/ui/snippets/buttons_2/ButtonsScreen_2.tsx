import './buttons_2.css'
import { vibrate } from '@/toolkit/device/haptics'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import ArrowIcon from '~icons/ic/baseline-arrow-right-alt'
import { Button3D } from './Button3D'
import { CartTileButton } from './CartTileButton'
import { GlowingArrowButton } from './GlowingArrowButton'
import { GradientArrowButton } from './GradientArrowButton'
import { GradientButton } from './GradientButton'
import { OutlinedPillButton } from './OutlinedPillButton'
import { PlayCircleButton } from './PlayCircleButton'
import { PlayDiscButton } from './PlayDiscButton'
import { PlayOutlinedButton } from './PlayOutlinedButton'
import { SoftButton } from './SoftButton'
import { SolidButton } from './SolidButton'

/** Rows of two buttons: one for the main action, and a less prominent one beside it. */
export function ButtonsScreen_2() {
  useStatusBar('dark')
  return (
    <main class="scroll-y flex size-full flex-col gap-[4dvh] pt-[15dvh] pb-[5dvh] *:flex *:shrink-0 *:items-center *:justify-evenly">
      <div>
        <SolidButton onClick={vibrate}>Get Started</SolidButton>
        <PlayDiscButton onToggle={vibrate}>Watch Demo</PlayDiscButton>
      </div>
      <div>
        <GradientButton onClick={vibrate}>Get Started</GradientButton>
        <PlayOutlinedButton onToggle={vibrate}>Watch Demo</PlayOutlinedButton>
      </div>
      <div>
        <GradientArrowButton onClick={vibrate}>Get Started</GradientArrowButton>
        <PlayCircleButton onToggle={vibrate} />
      </div>
      <div>
        <Button3D
          style={{ face: '#face4e', back: '#000' }}
          class="h-[7dvh] min-h-44 w-[46vw]"
          onClick={vibrate}
        >
          Get Started
          <ArrowIcon class="ms-[1.5vw] text-25 rtl:-scale-x-100" />
        </Button3D>
        <Button3D
          style={{ face: '#e9eaef', back: '#000' }}
          class="h-[7dvh] min-h-44 w-[35vw]"
          onClick={vibrate}
        >
          Try for free
        </Button3D>
      </div>
      <div>
        <CartTileButton onClick={vibrate}>Add to cart</CartTileButton>
        <SoftButton onClick={vibrate}>Know more</SoftButton>
      </div>
      <div>
        <GlowingArrowButton onClick={vibrate}>Get Started</GlowingArrowButton>
        <OutlinedPillButton onClick={vibrate}>Try for free</OutlinedPillButton>
      </div>
    </main>
  )
}
