import { useNavigation } from '@/toolkit/pages/navigation'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { CustomYourselfAppBar } from '../shared/CustomYourselfAppBar'
import { SlideIn, useEntrance } from '../shared/entrance'
import { getImagePath } from '../shared/getImagePath'
import { CustomBackButton, Page } from '../shared/Page'
import { OrRow, Prompt } from './formParts'

const methods = [
  { name: 'Facebook', picture: 'fb.png' },
  { name: 'Google', picture: 'google.png' },
  { name: 'Apple', picture: 'apple.png' },
]

export function SignInMethodScreen() {
  const navigation = useNavigation()
  const upper = { entrance: useEntrance(1000), y: 1 }
  const lower = { entrance: useEntrance(1500), y: 1 }
  return (
    <Page class="scroll-y">
      <div class="mx-auto flex min-h-full w-(--form) flex-col items-center">
        <CustomBackButton />
        <div class="flex w-full grow flex-col items-center justify-center">
          <SlideIn {...upper} class="mb-[4dvh]">
            <CustomYourselfAppBar title="Let's You In" titleClass="text-35/46 text-center" /> {/* sic */}
          </SlideIn>
          {methods.map(({ name, picture }) => (
            <SlideIn
              key={name}
              {...upper}
              class="my-5 flex h-[max(9dvh,50px)] w-[85%] sideways:h-44 items-center justify-center gap-15 rounded-20 border border-black/10 text-15 font-medium"
            >
              <img src={getImagePath(picture)} alt="" class="size-30" />
              <span class="whitespace-pre"> Contine With {name}</span> {/* sic */}
            </SlideIn>
          ))}
          <SlideIn {...lower} class="w-full px-20 py-[4dvh] sideways:py-4">
            <OrRow class="text-18 font-bold tracking-[1px]">or</OrRow>
          </SlideIn>
          <SlideIn {...lower} class="flex w-full justify-center">
            <CustomRoundedButton
              title="Sign In With Password"
              class="h-[7dvh] w-[84%]"
              boxClass="rounded-35 text-14"
              onTap={() => navigation.push('signInscreen')}
            />
          </SlideIn>
        </div>
        <SlideIn {...lower}>
          <Prompt link="Sign Up" linkClass="text-primary" onTap={() => navigation.push('signupscreen')}>
            {"Don't Have AAccount " /* sic */}
          </Prompt>
        </SlideIn>
      </div>
    </Page>
  )
}
