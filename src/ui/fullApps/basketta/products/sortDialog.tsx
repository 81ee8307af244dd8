import { Fragment } from 'preact'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import type { Product } from './products'

type Order = (a: Product, b: Product) => number

const byPrice: Order = (a, b) => Number(a.descprice) - Number(b.descprice)
/** Nothing is known of ratings and ages: these leave the products as they come. */
const asTheyCome: Order = () => 0

const orders: readonly { label: string; order: Order }[] = [
  { label: 'Top Rated', order: asTheyCome },
  { label: 'Newest First', order: asTheyCome },
  { label: 'Oldest First', order: asTheyCome },
  { label: 'Price - Low to High', order: byPrice },
  { label: 'Price - High to Low', order: (a, b) => byPrice(b, a) },
]

/** The order that was taken; nothing, if the dialog was left. */
export const sortDialog = (navigation: Navigation) =>
  showDialog<Order>(navigation, () => <SortBy />, {
    label: 'Sort By',
    class: 'bg-white rounded-5 elevation-2',
  })

function SortBy() {
  const navigation = useNavigation()
  return (
    <div class="scroll-y max-h-[80dvh]">
      <h2 class="title-large px-20 pt-20 pb-12 text-center">Sort By</h2>
      {orders.map(({ label, order }) => (
        <Fragment key={label}>
          <hr class="border-black/12" />
          <button
            type="button"
            class="ink title-medium block h-48 w-full text-center text-heading"
            onClick={() => navigation.pop(order)}
          >
            {label}
          </button>
        </Fragment>
      ))}
    </div>
  )
}
