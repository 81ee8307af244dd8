import type { Navigation } from '@/toolkit/pages/navigation'
import { bounces, showDialog } from '@/toolkit/pages/overlays'
import { Picture } from '../shared/pictures'
import { type CartItem, type Extras, extrasTotal } from './cart'

/** Opens a dialog over the cart that shows how the total price adds up. */
export const showItemInfo = (navigation: Navigation, item: CartItem, extras: readonly Extras[]) =>
  showDialog(navigation, () => <ItemInfo item={item} extras={extras.filter(({ qty }) => qty > 0)} />, {
    label: item.name,
    moves: bounces,
    duration: 400,
    class: 'bg-white rounded-20 elevation-24 scroll-y w-full',
  })

const money = (amount: number) => `$${amount.toFixed(2)}`

const ItemInfo = ({ item, extras }: { item: CartItem; extras: readonly Extras[] }) => (
  <div class="p-20 text-14 text-black">
    <div class="title-medium flex flex-col items-center gap-4 pb-14 text-center">
      <Picture name={item.image} class="mt-10 mb-18 size-95 rounded-full outline-10 outline-secondary" />
      <p>{item.name}</p>
      <p class="text-primary">{money(item.price)}</p>
    </div>
    {extras.length > 0 && (
      <>
        <h3 class="pb-6 font-medium">Extras</h3>
        {extras.map(({ name, price, qty }, index) => (
          <p key={index} class="flex justify-between py-3 text-on-secondary">
            {qty} x {name} <b class="text-black">{money(qty * price)}</b>
          </p>
        ))}
      </>
    )}
    <hr class="my-8 border-black/10" />
    <p class="text-end font-bold">
      1 x {money(item.price)}
      {extras.length > 0 && ` + ${money(extrasTotal(extras))}`} ={' '}
      <span class="text-[#2e9e4f]">{money(item.price + extrasTotal(extras))}</span>
    </p>
  </div>
)
