import { Fragment } from 'preact'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'

const orders = ['Newest First', 'Oldest First', 'Price - Low to High', 'Price - High to Low']

/** Opens the sorting options. They have no effect: the products always keep their order. */
export const sortDialog = (navigation: Navigation) =>
  showDialog(navigation, () => <SortBy />, { label: 'Sort By', class: 'bg-white rounded-5 elevation-2' })

function SortBy() {
  const navigation = useNavigation()
  const row = 'ink title-medium block h-48 w-full text-center text-heading'
  return (
    <div class="scroll-y max-h-[80dvh]">
      <h2 class="title-large px-20 pt-20 pb-12 text-center">Sort By</h2>
      <hr class="border-black/12" />
      {/* The only option that doesn't close the dialog. */}
      <button type="button" class={row}>
        Top Rated
      </button>
      {orders.map((order) => (
        <Fragment key={order}>
          <hr class="border-black/12" />
          <button type="button" class={row} onClick={() => navigation.pop()}>
            {order}
          </button>
        </Fragment>
      ))}
    </div>
  )
}
