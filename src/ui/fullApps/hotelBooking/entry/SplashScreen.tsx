import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { imagePath } from '../shared/RoundedImageView'

export function SplashScreen() {
  useStatusBar('dark', '--background')
  useSplash(2000, '/introSliderScreen')
  return (
    <div class="flex size-full items-center">
      <img src={`${imagePath}logo.svg`} alt="Hotel Booking" class="aspect-square max-h-full w-full" />
    </div>
  )
}
