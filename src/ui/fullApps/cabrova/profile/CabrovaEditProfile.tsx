import { useSignal } from '@preact/signals'
import { RadioRow } from '@/toolkit/controls/choices'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { ExampleField } from '../shared/ExampleField'
import { Page } from '../shared/Page'
import { CabrovaEditProfileShow } from './CabrovaEditProfileShow'

/** "SAVE PROFILE" stores nothing. It opens the profile page, which always shows the same data. */
export function CabrovaEditProfile() {
  const navigation = useNavigation()
  return (
    <Page title="Edit Profile" class="flex flex-col pt-40 pb-[calc(20px+var(--bottom-inset))]">
      <div class="space-y-25 px-(--side)">
        <ExampleField label="Full Name" example="Rowan M. Teller" />
        <ExampleField label="Email ID" example="rowan@example.com" type="email" />
        <ExampleField label="Phone Number" example="9876543210" type="tel" keyboard="numeric" />
      </div>
      <Gender />
      <BigButton class="stays mt-auto" onTap={() => navigation.push(() => <CabrovaEditProfileShow />)}>
        SAVE PROFILE
      </BigButton>
    </Page>
  )
}

function Gender() {
  const gender = useSignal('Male')
  return (
    <section class="flex px-[calc(var(--side)-16px)] py-20 font-bold text-on-primary" aria-label="Gender">
      {['Male', 'Female'].map((choice) => (
        <RadioRow key={choice} name="gender" chosen={gender} value={choice}>
          {choice}
        </RadioRow>
      ))}
    </section>
  )
}
