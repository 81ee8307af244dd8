import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { imagePath } from '../shared/RoundedImageView'

export function SplashScreen() {
  useStatusBar('dark', '#f6f6f6')
  const navigation = useNavigation()
  const wait = useWait()
  useEffect(() => {
    wait(2000).then(() => navigation.replace('/introSliderScreen'))
  }, [])
  return (
    <div class="flex size-full items-center">
      <img src={`${imagePath}logo.svg`} alt="Hotel Booking" class="aspect-square w-full" />
    </div>
  )
}
