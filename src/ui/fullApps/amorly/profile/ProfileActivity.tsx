import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainActivity } from '../home/MainActivity'
import { Gallery } from '../shared/Gallery'
import { PageBar } from '../shared/PageBar'
import { Avatar } from '../shared/Photo'
import { TORONTO } from '../shared/people'
import { EditProfileActivity } from './EditProfileActivity'

export function ProfileActivity() {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={
        <PageBar
          title="Profile"
          onBack={() => navigation.replace(() => <MainActivity />)}
          actions={
            <button
              type="button"
              class="ink rounded-4 px-10 py-12 text-18/24"
              onClick={() => navigation.push(() => <EditProfileActivity />)}
            >
              Edit
            </button>
          }
        />
      }
    >
      <div class="scroll-y size-full px-column-10 pt-20 pb-40 text-center">
        <Avatar name="user" class="mx-auto size-100" />
        <h2 class="mt-20 text-18/26 font-bold">Clara</h2>
        <p class="text-12/18">{TORONTO}</p>
        <Counters />
        <h3 class="text-18/26">Gallery</h3>
        <div class="mx-10 mt-5 mb-10 flex items-center">
          <hr class="grow border-t-2 border-on-background" />
          <hr class="grow border-t-3 border-primary" />
          <hr class="grow border-t-2 border-on-background" />
        </div>
        <Gallery />
      </div>
    </Screen>
  )
}

const counters = [
  { count: '159', label: 'Followers' },
  { count: '420', label: 'Following' },
  { count: '50', label: 'Favorites' },
]

const Counters = () => (
  <div class="my-20 flex justify-evenly">
    {counters.map(({ count, label }) => (
      <p key={label} class="text-15/22">
        <strong class="block text-18/26 text-primary">{count}</strong>
        {label}
      </p>
    ))}
  </div>
)
