import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { Card } from '../Card'
import { ActionSquare, Button, OutlinedButton, RowsEntrance, Square } from '../DoctorDesignConfig'
import { DoctorIcon } from '../DoctorIcon'
import { searchOperation } from '../search'
import { SearchAppBar, useSearch } from '../searchViews'
import { DoctorSummary } from './DoctorRow'
import { type CommonModel, favoriteList } from './doctors'

/** Who is removed stays so until the page closes. */
export function DoctorFavoriteScreen() {
  const navigation = useNavigation()
  const search = useSearch()
  const favorites = useSignal(favoriteList)
  const searchText = search.searchText.value
  const askToRemove = async (doctor: CommonModel) => {
    if (await showRemoveSheet(navigation, doctor))
      favorites.value = favorites.value.filter((other) => other !== doctor)
  }
  return (
    <Screen appBar={<SearchAppBar title="Favorite Doctor" search={search} autoFocus />}>
      <div class="scroll-y size-full px-[6vw] pb-20">
        <RowsEntrance delay={400}>
          {searchOperation(favorites.value, searchText).map((doctor) => (
            <Card key={doctor.image} label={doctor.name} class="h-[max(10dvh,84px)]">
              <DoctorSummary doctor={doctor} searchText={searchText} />
              <div class="pe-8">
                <ActionSquare label={`Remove ${doctor.name}`} onTap={() => askToRemove(doctor)}>
                  <DoctorIcon name="heart_active.svg" class="size-20" />
                </ActionSquare>
              </div>
            </Card>
          ))}
        </RowsEntrance>
      </div>
    </Screen>
  )
}

const showRemoveSheet = (navigation: Navigation, doctor: CommonModel) =>
  showSheet<boolean>(navigation, () => <RemoveSheet doctor={doctor} />, {
    label: 'Remove from favorite?',
    class: 'bg-white rounded-t-30',
  })

function RemoveSheet({ doctor }: { doctor: CommonModel }) {
  const navigation = useNavigation()
  return (
    <div class="flex min-h-[30dvh] flex-col justify-between gap-20 px-[6vw] pt-8 pb-[calc(20px+var(--bottom-inset))]">
      <Card label={doctor.name} class="h-[max(10dvh,84px)]">
        <DoctorSummary doctor={doctor} searchText="" />
        <Square class="me-13 size-38">
          <DoctorIcon name="heart_active.svg" class="size-20" />
        </Square>
      </Card>
      <p class="text-center text-16 font-semibold">Remove from favorite?</p>
      <div class="flex gap-16">
        <OutlinedButton class="grow basis-0 text-18" onTap={() => navigation.pop(false)}>
          cancle {/* sic */}
        </OutlinedButton>
        <Button class="grow basis-0 text-18" onTap={() => navigation.pop(true)}>
          Yes,Remove
        </Button>
      </div>
    </div>
  )
}
