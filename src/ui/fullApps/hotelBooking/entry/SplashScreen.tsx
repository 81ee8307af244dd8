import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { imagePath } from '../shared/RoundedImageView'

export function SplashScreen() {
  useStatusBar('dark', '--background')
  useSplash(2000, '/introSliderScreen')
  return (
    <div class="flex size-full items-center">
      <img src={`${imagePath}logo.svg`} alt="Hotel Booking" class="aspect-square max-h-full w-full" />
      {/* Fetched unseen: the next page slides in with its picture. */}
      <img src={`${imagePath}hotel_10.jpg`} alt="" hidden />
    </div>
  )
}
