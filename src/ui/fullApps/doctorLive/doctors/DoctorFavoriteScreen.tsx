import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useWait } from '@/toolkit/motion/wait'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { Card } from '../shared/Card'
import { ActionSquare, Button, OutlinedButton, Square } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'
import { RowsEntrance } from '../shared/motion'
import { searchOperation } from '../shared/search'
import { SearchAppBar, useSearch } from '../shared/searchViews'
import { DoctorSummary } from './DoctorRow'
import { type CommonModel, favoriteList } from './doctors'

/** The list of favourite doctors. Removed doctors are back when the page is opened again. */
export function DoctorFavoriteScreen() {
  const navigation = useNavigation()
  const search = useSearch()
  const wait = useWait()
  const favorites = useSignal(favoriteList)
  const removing = useSignal<CommonModel | undefined>(undefined)
  const searchText = search.searchText.value
  const found = searchOperation(favorites.value, searchText)
  const askToRemove = async (doctor: CommonModel) => {
    if (!(await showRemoveSheet(navigation, doctor))) return
    removing.value = doctor
    await wait(COLLAPSE_MS)
    favorites.value = favorites.value.filter((other) => other !== doctor)
  }
  return (
    <Screen appBar={<SearchAppBar title="Favorite Doctor" search={search} autoFocus />}>
      <div class="scroll-y size-full px-[6vw] pb-20">
        <RowsEntrance delay={400}>
          {found.map((doctor) => (
            <CollapsingRow key={doctor.image} collapses={doctor === removing.value}>
              <Card class="h-[max(10dvh,84px)]">
                <DoctorSummary doctor={doctor} searchText={searchText} />
                <div class="pe-8">
                  <ActionSquare label={`Remove ${doctor.name}`} onTap={() => askToRemove(doctor)}>
                    <DoctorIcon name="heart_active.svg" class="size-20" />
                  </ActionSquare>
                </div>
              </Card>
            </CollapsingRow>
          ))}
        </RowsEntrance>
      </div>
    </Screen>
  )
}

const COLLAPSE_MS = 250

/** A row that collapses before it is removed, so that the rows below move up smoothly. */
const CollapsingRow = ({ collapses, children }: { collapses: boolean; children: ComponentChildren }) => (
  <div
    class={`grid transition-[grid-template-rows,opacity] duration-250 ${collapses ? 'grid-rows-[0fr] opacity-0' : 'grid-rows-[1fr]'}`}
  >
    <div class="min-h-0 overflow-hidden">{children}</div>
  </div>
)

const showRemoveSheet = (navigation: Navigation, doctor: CommonModel) =>
  showSheet<boolean>(navigation, () => <RemoveSheet doctor={doctor} />, {
    label: 'Remove from favorite?',
    tall: true,
    class: 'bg-white rounded-t-30',
  })

function RemoveSheet({ doctor }: { doctor: CommonModel }) {
  const navigation = useNavigation()
  return (
    <div class="flex min-h-[30dvh] flex-col justify-between gap-20 px-[6vw] pt-8 pb-[calc(20px+var(--bottom-inset))]">
      <Card class="h-[max(10dvh,84px)]">
        <DoctorSummary doctor={doctor} searchText="" />
        <Square class="me-13 size-38">
          <DoctorIcon name="heart_active.svg" class="size-20" />
        </Square>
      </Card>
      <p class="text-center text-16 font-semibold">Remove from favorite?</p>
      <div class="flex gap-16">
        <OutlinedButton class="w-1/2 text-18" onTap={() => navigation.pop(false)}>
          cancle {/* sic */}
        </OutlinedButton>
        <Button class="w-1/2 text-18" onTap={() => navigation.pop(true)}>
          Yes,Remove
        </Button>
      </div>
    </div>
  )
}
