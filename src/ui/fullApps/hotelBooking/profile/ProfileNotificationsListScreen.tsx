import { HotelPage } from '../shared/HotelPage'
import { RoundedImageView } from '../shared/RoundedImageView'
import { notifications } from './notifications'

export function ProfileNotificationsListScreen() {
  return (
    <HotelPage title="Notifications" class="space-y-20 px-(--side) py-20">
      {notifications.map(({ title, message, image, date }, index) => (
        <article key={index} class="flex h-150 items-center gap-10 rounded-25 bg-white p-10">
          <RoundedImageView name={image} class="h-120 w-100" />
          <div class="flex h-full grow flex-col justify-evenly">
            <h2 class="font-bold">{title}</h2>
            <p>{message}</p>
            <p class="text-end text-10">On {date}</p>
          </div>
        </article>
      ))}
    </HotelPage>
  )
}
