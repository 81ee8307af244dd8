import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { DoctorHomeScreen } from '../home/DoctorHomeScreen'
import { Button, OutlinedButton } from '../shared/DoctorDesignConfig'
import { openAlone } from '../shared/openAlone'
import { DoctorWriteReview } from './DoctorWriteReview'

interface DoctorMessageEndProps {
  name: string
  image: string
  consultationType: string
}

/** Shown after every consultation, whether it was a chat, a voice call or a video call. */
export function DoctorMessageEnd({ name, image, consultationType }: DoctorMessageEndProps) {
  useStatusBar('dark')
  const navigation = useNavigation()
  return (
    <main class="scroll-y size-full text-center font-semibold">
      <div class="flex min-h-full flex-col items-center justify-center gap-[1dvh] px-[6vw] py-20 sideways:py-8">
        <Entrance delay={100} class="text-16 text-secondary">
          <h1>{consultationType} Ended</h1>
        </Entrance>
        <Entrance delay={200} class="text-18 text-primary">
          30:00 Minutes
        </Entrance>
        <Entrance delay={300} class="text-secondary">
          Recording has been saved in history
        </Entrance>
        <img
          src={image}
          alt=""
          class="my-[2dvh] size-[40vw] max-h-[20dvh] max-w-[20dvh] rounded-full object-cover"
        />
        <Entrance delay={400} class="text-20 font-bold text-on-background">
          {name}
        </Entrance>
        <Entrance delay={500} class="mt-[2dvh] w-full">
          <Button onTap={() => navigation.push(() => <DoctorWriteReview name={name} image={image} />)}>
            Write a Review
          </Button>
        </Entrance>
        <Entrance delay={500} class="mt-[1dvh] w-full">
          <OutlinedButton onTap={() => openAlone(navigation, () => <DoctorHomeScreen />)}>
            Go to Dashboard
          </OutlinedButton>
        </Entrance>
      </div>
    </main>
  )
}
