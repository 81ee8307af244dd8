import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { Chips } from '../shared/Chips'
import { RowsEntrance } from '../shared/motion'
import { searchOperation } from '../shared/search'
import { SearchAppBar, useSearch } from '../shared/searchViews'
import { DoctorRow } from './DoctorRow'
import { allList, brainList, type CommonModel, cardioList, dentistList, eyeList } from './doctors'

const chips = ['All', 'Brain', 'Cardio', 'Eye', 'Dentist']
const doctorsOf: readonly (readonly CommonModel[])[] = [allList, brainList, cardioList, eyeList, dentistList]

export function TopDoctorScreen() {
  const search = useSearch()
  const pager = usePager(chips.length, { jumps: true })
  return (
    <Screen
      appBar={
        <div class="bg-white">
          <SearchAppBar title="Top Doctor" search={search} autoFocus />
          <Chips chips={chips} chosen={pager.chosen} label="Specialities" chipClass="rounded-10 border" />
        </div>
      }
    >
      <Pager pager={pager} class="size-full overflow-hidden" label="Doctors">
        {(page) => <Doctors doctors={doctorsOf[page] ?? []} searchText={search.searchText.value} />}
      </Pager>
    </Screen>
  )
}

function Doctors({ doctors, searchText }: { doctors: readonly CommonModel[]; searchText: string }) {
  const found = searchOperation(doctors, searchText)
  return (
    <div class="scroll-y size-full px-[6vw] pb-20">
      <RowsEntrance delay={100}>
        {found.map((doctor) => (
          <DoctorRow key={doctor.name} doctor={doctor} searchText={searchText} />
        ))}
      </RowsEntrance>
    </div>
  )
}
