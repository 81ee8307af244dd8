import { useSignal } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import AddIcon from '~icons/ic/outline-add-circle-outline'
import { ActionSquare, TabAppBar } from '../shared/DoctorDesignConfig'
import { useTurn } from '../shared/motion'
import { SearchRow } from '../shared/searchViews'
import { MessagingTab, VideoTab, VoiceTab } from './HistoryLists'

const tabs = [
  { label: 'Messaging', List: MessagingTab },
  { label: 'Voice Call', List: VoiceTab },
  { label: 'Video Call', List: VideoTab },
]

/** The history tab. Its search field does nothing: the lists aren't filtered. */
export function DoctorHistory() {
  const pager = usePager(tabs.length)
  const searchText = useSignal('')
  const slide = useAnimation(500)
  const turn = useTurn(1000)
  const restartAnimations = () => {
    slide.forward(0)
    turn.forward(0)
  }
  return (
    <Screen
      appBar={
        <TabAppBar
          icon="history_active.svg"
          title="History"
          actions={
            <ActionSquare label="Add">
              <AddIcon />
            </ActionSquare>
          }
        />
      }
    >
      <div class="flex size-full flex-col pt-[2dvh]">
        <div class="sideways:flex">
          <TabStrip
            tabs={tabs.map(({ label }) => label)}
            chosen={pager.chosen}
            onTap={restartAnimations}
            class="shrink-0 gap-[2vw] px-[6vw] sideways:w-3/5 sideways:pe-0"
            tabClass="h-44 grow basis-0 rounded-full border-2 border-primary text-center font-bold text-primary transition-colors aria-selected:bg-primary aria-selected:text-white"
            lineClass="hidden"
          />
          <Entrance
            delay={100}
            class="my-[2dvh] px-[6vw] sideways:mt-0 sideways:min-w-0 sideways:grow sideways:ps-16"
          >
            <SearchRow searchText={searchText} />
          </Entrance>
        </div>
        <Pager pager={pager} class="min-h-0 grow overflow-hidden" label="Consultations">
          {(page) => {
            const { List } = tabs[page] as (typeof tabs)[number]
            return <List slide={slide} turn={turn} />
          }}
        </Pager>
      </div>
    </Screen>
  )
}
