import { Screen } from '@/toolkit/controls/Screen'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { Picture } from '../shared/pictures'

interface Notice {
  picture: string
  name: string
  time: string
}

// biome-ignore format: one notice per line; the mistakes in the texts are intended
const notices: readonly Notice[] = [
  { name: 'Your Order no: 131344588 have been cancelled.', time: '2 day ago', picture: 'banana' },
  { name: 'Order no: 1234577854 has delivered successfull.', time: '3 day ago', picture: 'avocado' },
  { name: 'Your Order no: 457898754 has been processed from our store.', time: '3 day ago', picture: 'pineapple' },
  { name: "Don't miss a 50% discount for Biggrocecery day.", time: '5 day ago', picture: 'tomato' },
  { name: 'Hurry! Big discount on backery product for limited stock', time: '7 day ago', picture: 'watermelon' },
]

export function BaskettaNotification() {
  return (
    <Screen appBar={<BaskettaAppbar title="Notifications" />}>
      <div class="scroll-y size-full space-y-8 px-column-20 pt-12 pb-[calc(12px+var(--bottom-inset))]">
        {notices.map((notice) => (
          <article key={notice.name} class="flex gap-8 rounded-10 bg-white p-8 faint-lift">
            <Picture name={notice.picture} class="size-80 shrink-0 rounded-10" />
            <div class="min-w-0">
              <h2 class="title-medium line-clamp-2 font-bold text-heading">{notice.name}</h2>
              <p class="title-medium truncate text-quiet">{notice.time}</p>
            </div>
          </article>
        ))}
      </div>
    </Screen>
  )
}
