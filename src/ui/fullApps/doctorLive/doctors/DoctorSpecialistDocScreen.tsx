import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { DoctorIcon } from '../shared/DoctorIcon'
import { Turning, useTurn } from '../shared/motion'
import { searchOperation } from '../shared/search'
import { Highlighted, SearchAppBar, useSearch } from '../shared/searchViews'
import { DoctorSpecialistDetail } from './DoctorSpecialistDetail'
import { type SpecialistModel, specialities } from './specialities'

/** Shows a card for each speciality. When the page opens, each card rotates by 360°. */
export function DoctorSpecialistDocScreen() {
  const search = useSearch()
  const turn = useTurn(250)
  const searchText = search.searchText.value
  const found = searchOperation(specialities, searchText)
  return (
    <Screen appBar={<SearchAppBar title="Specialist Doctor" search={search} closeIcon="cross" />}>
      <div class="scroll-y size-full px-[6vw] py-16">
        <div class="grid columns-by-width gap-17">
          {found.map((speciality) => (
            <Turning key={speciality.color} controller={turn}>
              <SpecialityTile speciality={speciality} searchText={searchText} />
            </Turning>
          ))}
        </div>
      </div>
    </Screen>
  )
}

function SpecialityTile({ speciality, searchText }: { speciality: SpecialistModel; searchText: string }) {
  const navigation = useNavigation()
  const { name, icon, doctorCount, color, doctors } = speciality
  return (
    <button
      type="button"
      class="ink toned flex aspect-6/5 w-full flex-col items-center justify-center rounded-10 text-white"
      style={`--tone:${color}`}
      onClick={() => navigation.push(() => <DoctorSpecialistDetail title={name} doctors={doctors} />)}
    >
      <DoctorIcon name={icon} class="size-44" />
      <span class="mt-[1.5dvh] font-semibold">
        <Highlighted text={name} searchText={searchText} />
      </span>
      <span class="mt-4 text-12">{doctorCount} Doctors</span>
    </button>
  )
}
