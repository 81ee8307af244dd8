import { useNavigation } from '@/toolkit/pages/navigation'
import { goToMainPage } from '../home/MainHomePage'
import { FormPage, LabelledField } from '../shared/formParts'
import { MainButton } from '../shared/parts'
import { Picture } from '../shared/pictures'
import { ChangePassword } from './ChangePassword'

export function UserInfoPage() {
  const navigation = useNavigation()
  return (
    <FormPage>
      <Picture name="profile" alt="" class="size-100 shrink-0 self-center rounded-full" />
      <h1 class="title-large pt-10 text-center font-bold text-black">Corwin</h1>
      <LabelledField label="E-mail" hint="E-mail" disabled />
      <div class="sideways:grid sideways:grid-cols-2 sideways:gap-14">
        <LabelledField label="Name" hint="Name" />
        <LabelledField label="Mobile Number" hint="Mobile Number" type="tel" />
      </div>
      <MainButton class="mt-30 h-67" onPress={() => goToMainPage(navigation)}>
        Update
      </MainButton>
      <button
        type="button"
        class="title-medium ink mt-16 self-center rounded-8 px-10 py-8 text-black underline"
        onClick={() => navigation.push(() => <ChangePassword />)}
      >
        Change Password
      </button>
    </FormPage>
  )
}
