import { useNavigation } from '@/toolkit/pages/navigation'
import { Explanation, FormPage, Headline } from '../shared/FormPage'
import { WideButton } from '../shared/WideButton'
import { PersonalDetailActivity } from './PersonalDetailActivity'

export function ProfilePictureActivity() {
  const navigation = useNavigation()
  return (
    <FormPage
      head={
        <>
          <img
            src="assets/images/fullApps/amorly/default_profile.svg"
            alt=""
            class="mx-auto mt-10 size-100 rounded-full bg-white blushes"
          />
          <div class="my-50 sideways:my-10">
            <Headline>Profile Picture</Headline>
          </div>
          <Explanation>
            We are building real dating between real people. Atleast add one photo of yourself. {/* sic */}
          </Explanation>
        </>
      }
    >
      <div class="my-50 flex flex-col gap-20">
        <WideButton>Add Photo</WideButton>
        <WideButton
          white
          class="text-on-secondary"
          onTap={() => navigation.replace(() => <PersonalDetailActivity />)}
        >
          Skip
        </WideButton>
      </div>
    </FormPage>
  )
}
