import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { fastLinearToSlowEaseIn } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { CustomButton } from './CustomButton'

/** Scales up from its centre when it opens, and back down before it closes. */
export function SuccessDialog({ picture }: { picture: string }) {
  const navigation = useNavigation()
  const animationController = useAnimation(500)
  useEffect(() => {
    animationController.forward()
  }, [])
  const scale = useComputed(
    () => `transform:scale(${fastLinearToSlowEaseIn(animationController.progress.value)})`,
  )
  const close = async () => {
    await animationController.reverse()
    navigation.pop()
  }
  return (
    // The minimum height is for small phones, where half the screen would be too short for the text.
    <div
      class="relative h-[50dvh] min-h-420 sideways:min-h-[calc(100dvh-48px)] overflow-hidden rounded-15 bg-white"
      style={scale}
    >
      <WavyHeader picture={picture} />
      <div class="absolute inset-x-20 bottom-20 flex flex-col items-center">
        <h2 class="text-22 font-semibold">Success!</h2>
        <p class="mt-15 text-center text-16 sideways:mt-6">
          Thank you for your request and interest in collaboration with us. We will get back to you as quickly
          as we can.
        </p>
        <CustomButton
          class="mt-22 sideways:mt-10 h-36 min-w-64 self-end rounded-15 bg-[#68bb9d] px-16"
          onClick={close}
        >
          OK
        </CustomButton>
      </div>
    </div>
  )
}

const WavyHeader = ({ picture }: { picture: string }) => (
  <div class="relative h-1/2 overflow-hidden bg-[#68bb9d] sideways:h-[45%]">
    <TintedIcon
      src="assets/images/dialogs/pattern.svg"
      class="absolute top-5 left-1/2 h-[40dvh] w-screen -translate-x-1/2 text-white/54"
    />
    <img src={picture} alt="" class="absolute start-[24vw] top-20 h-130 sideways:top-10 sideways:h-100" />
    {/* The wavy edge between the header and the white part of the card. It stretches in width, never in height. */}
    <svg
      viewBox="0 0 4 41"
      preserveAspectRatio="none"
      class="absolute inset-x-0 -bottom-1 h-41 w-full fill-white"
      aria-hidden="true"
    >
      <path d="M0 40Q1 0 2 20Q3 40 4 10V41H0Z" />
    </svg>
  </div>
)
