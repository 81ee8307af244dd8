import { useComputed } from '@preact/signals'
import type { AddToCartData } from './addToCartData'
import { NameAndPrice, SourButton } from './dishParts'

const WIDTH = 280
const HEIGHT = 400

/** A small copy of the dragged card. It is scaled around the grabbed point, which keeps that point under the finger. */
export function FloatingCard({ data }: { data: AddToCartData }) {
  const style = useComputed(() => {
    const { x, y } = data.finger.value
    const grab = data.draggedCard.value?.grab ?? { x: 0, y: 0 }
    const [left, top] = [grab.x * WIDTH, grab.y * HEIGHT]
    return `width:${WIDTH}px;height:${HEIGHT}px;transform-origin:${left}px ${top}px;transform:translate(${x - left}px,${y - top}px) scale(${data.animationValue.value})`
  })
  const item = data.draggedCard.value?.item
  if (!item) return null
  return (
    <div
      class="pointer-events-none absolute top-0 left-0 z-2 flex flex-col gap-10 rounded-20 border-x-0 bg-white p-12 elevation-8 will-change-transform"
      style={style}
    >
      <NameAndPrice item={item} class="text-16/20" />
      <img src={item.image} alt="" class="h-[30dvh] min-h-0 shrink rounded-10 object-cover" decoding="sync" />
      <p class="text-14/18 text-grey">{item.description}</p>
      <SourButton class="min-h-20 mt-auto min-w-40 self-end px-8 text-12" />
    </div>
  )
}
