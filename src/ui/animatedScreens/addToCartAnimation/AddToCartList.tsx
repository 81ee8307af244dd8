import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { NameAndPrice } from './dishParts'
import { cartList } from './foods'

/** The page that lists the dishes in the bag, in the order in which they were added. */
export function AddToCartList() {
  return (
    <Screen appBar={<AppBar title="Cart List" centered leading={<BackButton />} />}>
      {cartList.value.length ? (
        <ul class="scroll-y size-full space-y-8 p-12">
          {cartList.value.map((item, index) => (
            <li key={index} class="flex items-center gap-12 rounded-8 bg-white p-12 elevation-2">
              <img src={item.image} alt="" class="size-40 rounded-full object-cover" />
              <NameAndPrice item={item} class="min-w-0 grow text-14/20" />
            </li>
          ))}
        </ul>
      ) : (
        <p class="flex size-full items-center justify-center text-16">No data Found</p>
      )}
    </Screen>
  )
}
