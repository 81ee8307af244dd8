import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { imagePath } from '../shared/RoundedImageView'

export function SplashScreen() {
  useStatusBar('dark', '--background')
  useSplash(2000, '/introSliderScreen')
  return (
    <div class="flex size-full items-center">
      <img src={`${imagePath}logo.svg`} alt="Hotel Booking" class="aspect-square max-h-full w-full" />
      {/* Preloads the first picture of the next page, so that it is there when that page slides in. */}
      <img src={`${imagePath}hotel_10.jpg`} alt="" hidden />
    </div>
  )
}
