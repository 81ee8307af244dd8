import { type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useAnimation } from '@/toolkit/motion/animation'
import { bounceInOut, mix } from '@/toolkit/motion/curves'
import type { AddToCartData } from './addToCartData'
import { dragStyles } from './choreography'
import { NameAndPrice, SourButton } from './dishParts'
import { type AddToCartModel, itemList } from './foods'
import { useLongPressDrag } from './longPressDrag'

/** The page at which the pager last stopped. Only the card on this page is shown at full size. */
interface Settled {
  pageIndex: number
  item?: AddToCartModel
}

export function CardStackWidget({ data }: { data: AddToCartData }) {
  const settled = useSignal<Settled>({ pageIndex: 0, item: itemList.peek()[0] })
  const items = itemList.value
  const style = useComputed(() => dragStyles.stack(data.cartController.progress.value))
  return (
    <div class="min-h-0 grow will-change-transform" style={style}>
      {/* A pager's page count is fixed, so the `key` creates a new pager when the number of dishes changes. */}
      <CardPager key={items.length} items={items} settled={settled} data={data} />
    </div>
  )
}

interface CardPagerProps {
  items: readonly AddToCartModel[]
  settled: Signal<Settled>
  data: AddToCartData
}

function CardPager({ items, settled, data }: CardPagerProps) {
  const pageController = usePager(items.length, {
    first: Math.min(settled.peek().pageIndex, items.length - 1),
  })
  useSignalEffect(() => {
    const pageIndex = pageController.page.value
    if (!pageController.moving.value) settled.value = { pageIndex, item: items[pageIndex] }
  })
  return (
    <Pager pager={pageController} fraction={0.8} class="h-full overflow-x-clip" label="Dishes">
      {(index) => (
        <div class="flex h-full items-center px-4 py-10 will-change-transform">
          <Card item={items[index] as AddToCartModel} settled={settled} data={data} />
        </div>
      )}
    </Pager>
  )
}

interface CardProps {
  item: AddToCartModel
  settled: Signal<Settled>
  data: AddToCartData
}

function Card({ item, settled, data }: CardProps) {
  const growth = useAnimation(350, { value: Number(settled.peek().item === item) })
  useSignalEffect(() => {
    growth.to(Number(settled.value.item === item), 350, bounceInOut)
  })
  const style = useComputed(
    () =>
      `transform:scale(${mix(0.87, 1, growth.progress.value)});${data.draggedCard.value?.item === item ? 'visibility:hidden' : ''}`,
  )

  const card = useRef<HTMLElement>(null)
  useLongPressDrag(card, {
    onStart(finger) {
      const box = card.current?.getBoundingClientRect()
      if (!box) return
      const grab = { x: (finger.x - box.x) / box.width, y: (finger.y - box.y) / box.height }
      data.startDrag(item, grab, finger)
    },
    onMove: data.drag,
    onEnd: data.endDrag,
  })
  return (
    <article
      ref={card}
      class="flex max-h-full w-full touch-none flex-col gap-10 rounded-10 bg-white p-10 elevation-5"
      style={style}
    >
      <NameAndPrice item={item} class="text-16/20" />
      <img
        src={item.image}
        alt=""
        class="h-[42dvh] min-h-0 w-full shrink rounded-10 object-cover"
        decoding="sync"
        draggable={false}
      />
      <div class="flex items-center gap-8">
        <p class="line-clamp-2 flex-7 text-14/18 text-grey">{item.description}</p>
        <SourButton class="min-h-30 min-w-70 flex-3 text-14" />
      </div>
    </article>
  )
}
