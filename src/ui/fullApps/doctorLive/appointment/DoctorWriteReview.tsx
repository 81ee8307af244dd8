import { useSignal } from '@preact/signals'
import { RatingBar } from '@/toolkit/controls/RatingBar'
import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { DoctorHomeScreen } from '../home/DoctorHomeScreen'
import { AppBar, BottomButton, Button, Line } from '../shared/DoctorDesignConfig'
import { Star } from '../shared/DoctorIcon'
import { SlideAnimation } from '../shared/motion'
import { TextAreaWithBoxShadow } from '../shared/TextFieldWithBoxShadow'
import { Recommend } from './Recommend'

/** A form for a review. No field is required, and the review isn't sent anywhere. */
export function DoctorWriteReview({ name, image }: { name: string; image: string }) {
  const navigation = useNavigation()
  const stars = useSignal(3)
  const animationController = useAnimation(700)
  const fromLeft = { slideDirection: 'fromLeft', animationController } as const
  const fromRight = { slideDirection: 'fromRight', animationController } as const
  const fromBottom = { slideDirection: 'fromBottom', animationController } as const
  return (
    <Screen
      appBar={<AppBar title="Write a Review" />}
      bottomBar={
        <SlideAnimation {...fromBottom}>
          <BottomButton>
            <Button onTap={() => navigation.replace(() => <DoctorHomeScreen />)}>Submit Review</Button>
          </BottomButton>
        </SlideAnimation>
      }
    >
      <div class="scroll-y flex size-full flex-col px-column-[6vw] pt-[3dvh] pb-12">
        <img src={image} alt="" class="mx-auto mb-[2dvh] size-[20dvh] shrink-0 rounded-full object-cover" />
        <SlideAnimation {...fromLeft} class="text-center font-semibold text-on-background">
          <p>How was your experience</p>
          <p>
            with <span class="text-primary">{name}</span> ?
          </p>
          <div class="mt-[2dvh]">
            <RatingBar
              rating={stars}
              least={0}
              step={1}
              icon={Star}
              starClass="size-40 px-[2vw]"
              class="text-primary"
              onRate={console.log}
            />
          </div>
        </SlideAnimation>
        <Line />
        <SlideAnimation {...fromRight} class="mt-[2dvh]">
          <p class="mb-[2dvh] flex justify-between font-semibold">
            Write a Comment <span class="text-secondary">Max 250 words</span>
          </p>
          <TextAreaWithBoxShadow hint="Tell people about your experience" lines={5} />
        </SlideAnimation>
        <SlideAnimation {...fromBottom} class="mt-[3dvh]">
          <p class="mb-[1dvh] text-16 font-bold">
            Would you recomment {name} to your friends ? {/* sic */}
          </p>
          <Recommend />
        </SlideAnimation>
      </div>
    </Screen>
  )
}
