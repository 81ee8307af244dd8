import { type SingerModel, tagOf } from '../shared/music'

export function SingerCard({ singer, onTap }: { singer: SingerModel; onTap: () => void }) {
  return (
    <button
      type="button"
      class="ink mx-10 flex h-full w-[min(40vw,max(24dvh,150px))] shrink-0 flex-col items-center rounded-10"
      onClick={onTap}
    >
      <img
        src={singer.imgurl}
        alt=""
        data-shared={tagOf(singer)}
        class="aspect-square min-h-0 grow rounded-full object-cover"
      />
      <span class="max-w-full shrink-0 truncate px-3 pt-5 text-14/17 font-bold">{singer.name}</span>
    </button>
  )
}
