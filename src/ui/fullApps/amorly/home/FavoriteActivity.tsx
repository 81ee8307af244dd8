import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PageBar, PeopleActions } from '../shared/PageBar'
import { PersonPicture } from '../shared/PersonPicture'
import { profileList } from '../shared/people'
import { MainActivity } from './MainActivity'
import { PeopleGrid } from './PeopleGrid'

export function FavoriteActivity() {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={
        <PageBar
          title="Favourite"
          onBack={() => navigation.replace(() => <MainActivity />)}
          actions={<PeopleActions />}
        />
      }
    >
      <PeopleGrid>
        {profileList.slice(0, 5).map((person) => (
          <div key={person.name} class="relative m-5 aspect-square">
            <PersonPicture person={person} locationClass="text-[#cbcbcb]" />
            <img
              src="assets/images/fullApps/amorly/heart.svg"
              alt="Favourite"
              class="absolute end-0 top-0 size-50"
            />
          </div>
        ))}
      </PeopleGrid>
    </Screen>
  )
}
