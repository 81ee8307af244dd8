import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { platform } from '@/toolkit/device/platform'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PeopleActions } from '../shared/PageBar'
import { PersonPicture } from '../shared/PersonPicture'
import { profileList } from '../shared/people'
import { PeopleGrid } from './PeopleGrid'
import { UserDetailActivity } from './UserDetailActivity'

export function HomeActivity() {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={
        <AppBar
          class="bg-background"
          // Other devices have a system back button or gesture.
          leading={platform() === 'ios' && <BackButton onTap={navigation.back} />}
          title={<strong>DatingApp</strong>}
          actions={<PeopleActions />}
        />
      }
    >
      <PeopleGrid>
        {profileList.map((person, index) => (
          <button
            key={person.name}
            type="button"
            class="ink m-5 aspect-square rounded-10"
            onClick={() => navigation.push(() => <UserDetailActivity index={index} />)}
          >
            <PersonPicture person={person} />
          </button>
        ))}
      </PeopleGrid>
    </Screen>
  )
}
