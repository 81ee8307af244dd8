import { DashedBorder } from '@/toolkit/controls/dashes'
import { useNavigation } from '@/toolkit/pages/navigation'
import { startAtHome } from '../bottombar/BottomPage'
import { Picture } from '../shared/pictures'
import type { useBlurredSheets } from '../shared/useBlurredSheets'
import { useDoneSheet } from '../shared/useDoneSheet'
import { BackNextBtn, Step, type StepProps } from './Step'

interface LastStepProps extends Pick<StepProps, 'onBack'> {
  sheets: ReturnType<typeof useBlurredSheets>
}

export function KavriAllProperty4({ onBack, sheets }: LastStepProps) {
  const navigation = useNavigation()
  const showAdded = useDoneSheet(sheets, {
    title: 'PROPERTY SUCCESSFULLY \n ADDED',
    button: 'Continue',
  })
  const propertyUpdate = async () => {
    if (await showAdded()) startAtHome(navigation)
  }
  return (
    <Step
      title={'Upload photos to \n your listing'}
      number={4}
      buttons={<BackNextBtn onBack={onBack} onNext={propertyUpdate} next="Post Property" />}
    >
      {/* Display only: the photos are there from the start, and none can be added. */}
      <div class="grid grid-cols-4 gap-10 pt-20 sideways:grid-cols-8">
        <div class="relative grid aspect-square rounded-10 bg-secondary p-10 shadow-[0_0_6px_#00000029]">
          <div class="relative flex size-full items-center justify-center">
            <DashedBorder dashes="10 10" corner={10} />
            <img src="assets/images/fullApps/nestora/images/add.photo.png" alt="" class="size-30" />
          </div>
        </div>
        {[1, 2, 3, 4, 5, 6, 7].map((number) => (
          <Picture key={number} name={`list_img_${number}`} class="aspect-square rounded-10" />
        ))}
      </div>
    </Step>
  )
}
