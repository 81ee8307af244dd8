import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { ImageWidget } from '../shared/ImageWidget'
import { showNewDialog } from '../shared/newDialog'
import { CURRENCYSYMBOL } from '../shared/texts'
import { type Fame, rankLabel } from './halloffame'

export const showFameInfoDialog = (navigation: Navigation, user: Fame, rank: number) =>
  showNewDialog(navigation, () => <FameInfo user={user} rank={rank} />, { label: user.name })

function FameInfo({ user, rank }: { user: Fame; rank: number }) {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col items-center px-24 pt-24 pb-8 text-center sideways:pt-12">
      <div class="relative pb-15">
        <ImageWidget image={user.image} class="size-100 rounded-full sideways:size-70" />
        <span class="absolute inset-x-0 bottom-0 mx-auto w-fit rounded-8 border border-white bg-[#00d285] px-10 py-5 font-bold text-white">
          {rankLabel(rank)}
        </span>
      </div>
      <h2 class="title-large pt-5 pb-15 font-bold text-primary-container">{user.name}</h2>
      <p class="title-small text-black">
        {CURRENCYSYMBOL}
        {user.total}
      </p>
      <p class="title-small text-black">Followers : {user.followers}</p>
      <button
        type="button"
        class="ink mt-30 min-h-40 rounded-4 bg-primary-container px-24 font-medium text-white sideways:mt-10"
      >
        Follow
      </button>
      <button
        type="button"
        class="ink mt-15 -me-16 h-48 self-end rounded-4 px-12 font-medium text-black sideways:mt-0"
        onClick={() => navigation.pop()}
      >
        Cancel
      </button>
    </div>
  )
}
