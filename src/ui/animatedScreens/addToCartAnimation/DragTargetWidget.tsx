import { useComputed } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AddToCartList } from './AddToCartList'
import type { AddToCartData } from './addToCartData'
import { dragStyles } from './choreography'
import { cartList } from './foods'

const folder = 'assets/images/animatedScreens/addToCartAnimation'

/** The bag. Dragging a card over it adds the dish to the cart, and a tap on it opens the cart. */
export function DragTargetWidget({ data }: { data: AddToCartData }) {
  const navigation = useNavigation()
  const style = useComputed(() => dragStyles.bag(data.cartController.progress.value))
  const open = data.animatedDragStart.value

  return (
    <div class="flex h-[15dvh] shrink-0 items-center justify-between">
      <button
        type="button"
        class="ms-30 mt-10 flex flex-col items-center gap-20 self-start sideways:flex-row sideways:gap-30"
        onClick={() => navigation.push(() => <AddToCartList />)}
      >
        <span ref={data.bag} class="relative size-36 *:absolute *:size-full" style={style}>
          <img src={`${folder}/bag_icon_02.svg`} alt="Bag" class={open ? 'invisible' : ''} />
          <img src={`${folder}/bag_icon.svg`} alt="" class={open ? '' : 'invisible'} />
        </span>
        <bdi
          class={`rounded-full border border-grey/50 bg-white px-10 py-3 text-12/14 text-black ${open ? 'invisible' : ''}`}
        >
          {cartList.value.length} items
        </bdi>
      </button>
      <button
        type="button"
        class="ink me-15 min-h-35 min-w-100 rounded-full bg-(--blue) px-16 text-center text-14 font-semibold text-white"
      >
        Check Out
      </button>
    </div>
  )
}
