import { useNavigation } from '@/toolkit/pages/navigation'
import { ViewPlayList } from '../lists/ViewPlayList'
import { type SingerModel, tagOf } from './music'

/** A square with the singer's portrait. A tap opens the page with the singer's songs. */
export function SingerCell({ singer }: { singer: SingerModel }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="relative aspect-square"
      onClick={() => navigation.push(() => <ViewPlayList data={singer} type="Singer" />)}
    >
      <img
        src={singer.imgurl}
        alt=""
        data-shared={tagOf(singer)}
        class="size-full rounded-15 object-cover opacity-90"
      />
      <span class="dusk absolute inset-x-0 bottom-0 flex h-40 items-end rounded-b-15 px-10 pb-5 text-14/17 font-bold text-white">
        <span class="truncate">{singer.name}</span>
      </span>
    </button>
  )
}
