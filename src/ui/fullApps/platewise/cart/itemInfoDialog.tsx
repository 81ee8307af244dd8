import type { Navigation } from '@/toolkit/pages/navigation'
import { bounces, showDialog } from '@/toolkit/pages/overlays'
import { Picture } from '../shared/pictures'
import { type Cart, type CartItem, extrasOffered } from './cart'

/** Springs up over the cart and adds up one of its rows. */
export const showItemInfo = (navigation: Navigation, item: CartItem, cart: Cart) =>
  showDialog(navigation, () => <ItemInfo item={item} cart={cart} />, {
    label: item.name,
    moves: bounces,
    duration: 400,
    class: 'bg-white rounded-20 elevation-24 scroll-y w-full',
  })

const money = (amount: number) => `$${amount.toFixed(2)}`

const ItemInfo = ({ item, cart }: { item: CartItem; cart: Cart }) => (
  <div class="p-20">
    <div class="title-medium flex flex-col items-center gap-4 pb-14 text-center">
      <Picture name={item.image} class="mt-10 mb-18 size-95 rounded-full outline-10 outline-secondary" />
      <p class="text-black">{item.name}</p>
      <p class="text-primary">{money(item.price)}</p>
    </div>
    <h3 class="pb-6 text-14 font-medium text-black">Extras</h3>
    {extrasOffered.map(({ name, unitPrice }, place) => (
      <p key={place} class="flex justify-between py-3 text-14 text-on-secondary">
        {name} <b class="text-black">{money(unitPrice)}</b>
      </p>
    ))}
    <div class="flex flex-col items-end gap-4 text-14 text-black">
      <hr class="my-4 w-full border-black/10" />
      <b>{money(cart.extrasPrice)}</b>
      <b>{money(item.price)}</b>
      <hr class="my-4 w-full border-black/10" />
      <p class="font-bold">
        {cart.qty} x {money(cart.price)} = <span class="text-[#2e9e4f]">{money(item.price)}</span>
      </p>
    </div>
  </div>
)
