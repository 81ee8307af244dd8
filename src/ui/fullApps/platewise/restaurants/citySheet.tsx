import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import CheckedIcon from '~icons/ic/baseline-check-box'
import CancelIcon from '~icons/ic/round-cancel'
import { type City, citylist } from './cities'
import { chooseCity, selectedCityId } from './restaurants'

/** Opens a list of cities. Selecting one filters the restaurants by that city. */
export const showCitySheet = (navigation: Navigation) =>
  showSheet(navigation, () => <CityBottomSheet />, {
    tall: true,
    class: 'h-[calc(100dvh/1.5)] rounded-t-20 bg-white',
    label: 'Select City',
  })

function CityBottomSheet() {
  const navigation = useNavigation()
  const choose = (cityId?: number) => {
    chooseCity(cityId)
    navigation.pop()
  }
  return (
    <>
      <h2 class="headline-small shrink-0 pt-20 pb-12 text-center text-black">Select City</h2>
      <div class="scroll-y min-h-0 grow pb-[calc(70px+var(--bottom-inset))]">
        {citylist.map((city) => (
          <CityRow key={city.id} city={city} onTap={() => choose(city.id)} />
        ))}
      </div>
      {selectedCityId.value !== undefined && (
        <button
          type="button"
          class="ink absolute end-20 bottom-[calc(20px+var(--bottom-inset))] flex h-40 items-center gap-6 rounded-full bg-primary ps-10 pe-16 font-bold text-white shadow-[0_2px_8px_#0004]"
          onClick={() => choose()}
        >
          <CancelIcon class="text-20" /> Clear
        </button>
      )}
    </>
  )
}

const CityRow = ({ city: { id, name, code }, onTap }: { city: City; onTap: () => void }) => (
  <button
    type="button"
    aria-pressed={id === selectedCityId.value}
    class="ink flex h-60 w-full items-center gap-16 px-20 text-16 text-black"
    onClick={onTap}
  >
    <span class="flex size-40 items-center justify-center rounded-full bg-primary text-14 font-bold text-white uppercase">
      {code}
    </span>
    <span class="grow">{name}</span>
    {id === selectedCityId.value && <CheckedIcon class="text-24 text-[#00d285]" />}
  </button>
)
