import { useNavigation } from '@/toolkit/pages/navigation'
import { ImageWidget } from '../shared/ImageWidget'
import { PlumPage, PlumSheet } from '../shared/PlumPage'
import { CURRENCYSYMBOL } from '../shared/texts'
import { showFameInfoDialog } from './FameInfoDialog'
import { type Fame, famelist, rankLabel } from './halloffame'

export function HallOfFameUserList() {
  const [first, second, third, ...others] = famelist
  return (
    <PlumPage title="Hall Of Fame">
      <PlumSheet class="bg-[#f1f1f1] px-15 pt-23 pb-5">
        <div class="flex items-end gap-8 *:flex-1">
          {second && <PodiumCard user={second} rank={2} />}
          {first && <PodiumCard user={first} rank={1} />}
          {third && <PodiumCard user={third} rank={3} />}
        </div>
        <div class="pt-20">
          {others.map((user, n) => (
            <UserCard key={user.name} user={user} rank={n + 4} />
          ))}
        </div>
      </PlumSheet>
    </PlumPage>
  )
}

interface RankedUser {
  user: Fame
  rank: number
}

const medals = ['first', 'second', 'third']

function PodiumCard({ user, rank }: RankedUser) {
  const navigation = useNavigation()
  return (
    <div class="relative min-w-0">
      <button
        type="button"
        class={`ink flex w-full flex-col items-center justify-center rounded-8 border border-black/60 p-2 text-center ${rank === 1 ? 'h-160' : 'h-140'}`}
        onClick={() => showFameInfoDialog(navigation, user, rank)}
      >
        <ImageWidget image={user.image} class={`rounded-full ${rank === 1 ? 'size-70' : 'size-60'}`} />
        <span class="body-small w-full truncate pt-4 font-bold text-primary-container">{user.name}</span>
        <span class="body-small font-bold text-deep-grey">
          {CURRENCYSYMBOL}
          {user.total}
        </span>
        <span class="body-small text-black">Following</span>
      </button>
      <img
        src={`assets/images/fullApps/vaultiq/avatar/${medals[rank - 1]}.svg`}
        alt=""
        class="pointer-events-none absolute -end-3 -top-8 size-32"
      />
    </div>
  )
}

function UserCard({ user, rank }: RankedUser) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink mb-10 flex w-full items-center gap-10 rounded-8 border border-black/60 p-8 text-start"
      onClick={() => showFameInfoDialog(navigation, user, rank)}
    >
      <span class="font-bold text-primary-container">{rankLabel(rank)}</span>
      <ImageWidget image={user.image} class="me-5 size-30 rounded-full" />
      <span class="title-small grow truncate text-primary-container">{user.name}</span>
      <span class="body-small font-bold text-deep-grey">
        {CURRENCYSYMBOL}
        {user.total}
      </span>
    </button>
  )
}
