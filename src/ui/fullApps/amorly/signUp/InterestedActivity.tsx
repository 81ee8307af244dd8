import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainActivity } from '../home/MainActivity'
import { FormPage } from '../shared/FormPage'
import { WideButton } from '../shared/WideButton'
import { ChoiceButton } from './ChoiceButton'

export function InterestedActivity() {
  const navigation = useNavigation()
  const selectedInterest = useSignal('Male')
  return (
    <FormPage
      head={
        <h1 class="my-35 px-20 text-[min(50px,12.2vw)]/60 sideways:text-38/44 font-bold tracking-[-0.02em] text-primary">
          What are you interested in?
        </h1>
      }
    >
      <div class="mx-20 flex flex-col gap-20 sideways:gap-10">
        <ChoiceButton chosen={selectedInterest}>Male</ChoiceButton>
        <ChoiceButton chosen={selectedInterest}>Female</ChoiceButton>
        <ChoiceButton chosen={selectedInterest}>Everyone</ChoiceButton>
      </div>
      <div class="mt-60 mb-35 sideways:mt-20 sideways:mb-0">
        <WideButton onTap={() => navigation.replace(() => <MainActivity />)}>Done</WideButton>
      </div>
    </FormPage>
  )
}
