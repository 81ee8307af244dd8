import { PanelPage } from '../shared/PanelPage'
import { Picture } from '../shared/pictures'

const notificationList = [
  {
    image: 'near_img_1',
    des1: 'Modern Home 3BHK',
    des2: 'ResidentialHouse For Sale Near Supermarket.', // sic
  },
  { image: 'near_img_-1', des1: 'Family House 3BHK', des2: 'with Luxurious Furniture in Mumbai. ' },
  {
    image: 'near_img_-2',
    des1: '',
    des2: '4BHK Apartment with 4 Beds and 3 Bath with great Balcony View. ',
  },
]

export function KavriNotification() {
  return (
    <PanelPage
      title="Notification"
      closes
      class="scroll-y px-column-25 pt-30 pb-[calc(20px+var(--bottom-inset))]"
    >
      <div class="flex items-center justify-between pb-15">
        <h2 class="text-14 font-semibold">Today</h2>
        {/* Display only: the notifications can't be cleared. */}
        <span class="text-12 text-[#565656]">Clear</span>
      </div>
      <ul class="rounded-20 bg-secondary px-15">
        {notificationList.map(({ image, des1, des2 }) => (
          <li key={image} class="flex items-center gap-15 border-line py-15 not-first:border-t">
            <Picture name={image} class="h-90 w-3/10 shrink-0 rounded-10" />
            <p class="text-14/20">
              <strong class="text-12">{des1} </strong>
              {des2}
            </p>
          </li>
        ))}
      </ul>
    </PanelPage>
  )
}
