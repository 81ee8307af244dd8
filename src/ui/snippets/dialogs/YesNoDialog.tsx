import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { ease } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { CustomButton } from './CustomButton'

/** Slides in from the trailing edge of the screen, and slides out again before it closes. */
export function YesNoDialog({ picture }: { picture: string }) {
  const navigation = useNavigation()
  const animationController = useAnimation(800)
  useEffect(() => {
    animationController.forward()
  }, [])
  const dialogAnimation = useComputed(() => {
    // `devicePixelRatio` is intended: the sharper the screen, the further out the card starts and the faster it moves.
    const distance = (1 - ease(animationController.progress.value)) * innerWidth * devicePixelRatio
    return `transform:translateX(calc(var(--forward) * ${distance}px))`
  })
  const close = async () => {
    await animationController.reverse()
    navigation.pop()
  }
  return (
    <div
      class="relative rounded-s-[200px] rounded-e-[30px] bg-white py-20 ps-130 pe-20 shadow-[0_1px_1px_#000]"
      style={dialogAnimation}
    >
      <span class="absolute inset-y-0 start-20 my-auto flex size-110 items-center justify-center rounded-full bg-black/12">
        <img src={picture} alt="" class="size-60" />
      </span>
      <h2 class="text-center text-22 font-semibold">Alert!</h2>
      <p class="mt-15 text-center text-16">Do you want to turn off the services?</p>
      <div class="ms-auto mt-10 flex max-w-140 justify-between">
        <CustomButton class="h-30 w-60 rounded-15 bg-[#ef5350]" onClick={close}>
          No
        </CustomButton>
        <CustomButton class="h-30 w-60 rounded-15 bg-[#66bb6a]" onClick={close}>
          Yes
        </CustomButton>
      </div>
    </div>
  )
}
