import { ChipRow } from '../shared/ChipRow'
import { CollectionCards } from '../shared/CollectionCards'
import { Artwork, Avatar } from '../shared/images'
import { person } from '../shared/names'

export function ProfilePage() {
  return (
    <div class="scroll-y size-full pb-[calc(var(--bar)+2dvh)]">
      <div class="relative mx-[calc(var(--side)-10px)] mt-[max(20px,calc(var(--top-inset)+10px))] h-[45dvh]">
        <div class="h-[min(45dvh,calc(100vw-20px),540px)] overflow-hidden rounded-20">
          <Artwork class="size-full scale-103 blur-[3px]" />
        </div>
        <Avatar
          name="nftgirl.jpg"
          class="absolute inset-x-0 bottom-0 mx-auto size-100 border-5 border-blue"
        />
      </div>
      <div class="pt-10 text-center">
        <h1 class="text-18 font-semibold text-primary">{person}</h1>
        <p class="pt-5 text-12 text-primary">mira@example.com</p>
        <p class="flex items-center justify-center gap-5 pt-5">
          <Dot />
          <span class="pe-5">{person.toLowerCase().replace(' ', '')}.eth</span>
          <Dot />
          CEO Of Lumenarium
        </p>
      </div>
      <hr class="mx-(--side) mt-15 border-grey" />
      <ChipRow text="Collected" />
      <CollectionCards />
    </div>
  )
}

const Dot = () => <span class="size-5 rounded-full bg-black/60" />
