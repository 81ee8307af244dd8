import { signal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { type Gender, ProfileForm } from '../shared/ProfileForm'

/** The selected gender. Declared outside the component, so that it is kept until the app is closed. */
const selectedValue = signal<Gender>('Male')

export function SignUpManuallyScreen() {
  const navigation = useNavigation()
  return <ProfileForm gender={selectedValue} onCreate={() => navigation.replace('/homeScreen')} />
}
