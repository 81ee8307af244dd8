import { IconButton } from '@/toolkit/controls/IconButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import InfoIcon from '~icons/ic/baseline-info'
import { DarkButton } from '../shared/buttons'
import { PageDots } from '../shared/PageDots'
import { PlumPage } from '../shared/PlumPage'
import { CURRENCYSYMBOL } from '../shared/texts'
import { DocumentsDialog } from './DocumentsDialog'
import { KYCFirstLevelPersonalInfo } from './KYCFirstLevelPersonalInfo'
import { KYCSecondLevelActivity } from './KYCSecondLevelActivity'
import { KYCThirdLevelActivity } from './KYCThirdLevelActivity'
import { type KYCLevel, level1, level2, level3 } from './levels'

const levels = [
  { level: level1, page: () => <KYCFirstLevelPersonalInfo /> },
  { level: level2, page: () => <KYCSecondLevelActivity /> },
  { level: level3, page: () => <KYCThirdLevelActivity /> },
]

/** Shows the limits of each verification level. The user swipes from level to level. */
export function KYCApplicationActivity() {
  const navigation = useNavigation()
  const pager = usePager(levels.length)
  return (
    <PlumPage title="KYC Application" closes top={91} class="px-20 pb-20">
      <div class="relative size-full overflow-hidden rounded-8 bg-white">
        <Pager pager={pager} class="size-full" label="Levels">
          {(index) => {
            const { level, page } = levels[index] as (typeof levels)[number]
            return <LevelPage level={level} onSubmit={() => navigation.push(page)} />
          }}
        </Pager>
        <div class="pointer-events-none absolute inset-x-0 bottom-0">
          <PageDots count={levels.length} current={pager.page.value} />
        </div>
        <IconButton
          label="Documents needed"
          class="absolute end-0 top-0 text-primary-container"
          onTap={() =>
            showDialog(navigation, () => <DocumentsDialog />, {
              label: 'Documents needed',
              class: '-mx-25 flex w-[calc(100vw-30px)] flex-col rounded-12 bg-white elevation-24',
            })
          }
        >
          <InfoIcon />
        </IconButton>
      </div>
    </PlumPage>
  )
}

const LevelPage = ({ level, onSubmit }: { level: KYCLevel; onSubmit: () => void }) => (
  <div class="scroll-y flex size-full flex-col px-column-20 pt-5 pb-30 text-center text-black">
    <div class="my-auto sideways:grid sideways:grid-cols-2 sideways:items-center sideways:gap-x-30">
      <div>
        <img src={level.image} alt="" class="mx-auto size-80" />
        <h2 class="title-large pt-8">{level.title}</h2>
        <p class="title-small pt-8">
          Daily Buy Limit : {CURRENCYSYMBOL}
          {level.dailyLimit}
        </p>
        <p class="title-small">
          Monthly Limit : {CURRENCYSYMBOL}
          {level.monthlyLimit}
        </p>
      </div>
      <div>
        <p class="title-medium pt-10 font-bold text-primary-container">There is no limit for selling coins</p>
        <p class="title-small pt-10">- {level.description}</p>
        <DarkButton class="mt-30 rounded-12 py-14 sideways:mt-16" onTap={onSubmit}>
          Submit Details
        </DarkButton>
      </div>
    </div>
  </div>
)
