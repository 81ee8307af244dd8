import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { bounceOut } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { CustomButton } from './CustomButton'

/** When it opens, the card drops a little, the picture drops from far above, and both bounce into place together. */
export function NoInternetDialog() {
  const navigation = useNavigation()
  const animationController = useAnimation(800)
  useEffect(() => {
    animationController.forward()
  }, [])
  const fallFrom = (height: number) => () =>
    `transform:translateY(${height * (bounceOut(animationController.progress.value) - 1)}px)`
  const dialogAnimation = useComputed(fallFrom(10))
  const imageAnimation = useComputed(fallFrom(100))
  return (
    <div class="relative pt-100 sideways:pt-0">
      <div
        class="flex flex-col items-center rounded-15 bg-white px-15 pt-115 pb-15 shadow-[0_1px_1px_#000] sideways:ps-190 sideways:pt-20"
        style={dialogAnimation}
      >
        <h2 class="text-22 font-semibold">Oops!</h2>
        <p class="mt-15 text-center text-20">
          No Internet Connection.
          <br />
          Make sure that WiFi or mobile data is tured on, Then {/* sic */}
          <br />
          Try again.
        </p>
        <CustomButton
          class="mt-22 h-40 w-150 self-end rounded-20 bg-[#fbc02d] text-20"
          onClick={() => navigation.pop()}
        >
          OK
        </CustomButton>
      </div>
      <img
        src="assets/images/dialogs/opps_not_internet.svg"
        alt=""
        class="absolute inset-x-15 top-0 mx-auto size-200 p-10 sideways:inset-y-0 sideways:start-0 sideways:m-auto sideways:ms-0"
        style={imageAnimation}
      />
    </div>
  )
}
