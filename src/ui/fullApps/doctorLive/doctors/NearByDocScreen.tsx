import { Screen } from '@/toolkit/controls/Screen'
import { Entrance } from '@/toolkit/motion/Entrance'
import { searchOperation } from '../shared/search'
import { SearchAppBar, useSearch } from '../shared/searchViews'
import { NearByCell } from './NearByCell'
import { nearbyList } from './nearbyDoctors'

export function NearByDocScreen() {
  const search = useSearch()
  const searchText = search.searchText.value
  const found = searchOperation(nearbyList, searchText)
  return (
    <Screen appBar={<SearchAppBar title="Nearby Doctor" search={search} closeIcon="cross" />}>
      <div class="scroll-y size-full px-[6vw] pt-10 pb-20">
        <Entrance delay={100} class="grid columns-by-width gap-x-15 gap-y-20">
          {found.map((doctor) => (
            <NearByCell key={doctor.image} doctor={doctor} searchText={searchText} />
          ))}
        </Entrance>
      </div>
    </Screen>
  )
}
