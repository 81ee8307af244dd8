import { RoundPicture } from '../shared/RoundPicture'
import { SectionTitle } from '../shared/SectionTitle'

interface Notification {
  name: string
  image: string
  minutes: number
}

const activity: readonly Notification[] = [
  { name: 'Fiver', image: 'fiver.png', minutes: 30 }, // sic
  { name: 'Macdonald', image: 'mcd.png', minutes: 10 }, // sic
]
const application: readonly Notification[] = [
  { name: 'BMW', image: 'bmw.jpeg', minutes: 40 },
  { name: 'Staynest.com', image: 'booking.png', minutes: 5 },
]
const interview: readonly Notification[] = [
  { name: 'Beats', image: 'beats.png', minutes: 35 },
  { name: 'Behance', image: 'behance.png', minutes: 15 },
]

/** The texts of the first and the second notification, which are the same in every list. */
const messages = ['Want to take a final interview', 'Want to contact with in 24 hours'] // sic

export function NotificationContent() {
  return (
    <main class="scroll-y size-full px-column-20 pt-[calc(var(--top-inset)+20px)]">
      <h1 class="text-center text-18 font-bold">Notification</h1>
      <h2 class="my-20 text-14 font-bold">New activity</h2>
      <Notifications list={activity} />
      <SectionTitle class="mt-10 mb-20 text-14">Application</SectionTitle>
      <Notifications list={application} />
      <SectionTitle class="mt-10 mb-20 text-14">Interview</SectionTitle>
      <Notifications list={interview} />
    </main>
  )
}

const Notifications = ({ list }: { list: readonly Notification[] }) => (
  <ul>
    {list.map(({ name, image, minutes }, index) => (
      <li key={name} class="mb-25 flex items-center gap-10">
        <RoundPicture name={image} />
        <div class="min-w-0 grow">
          <h3 class="text-14 font-bold text-secondary/80">{name}</h3>
          <p class="truncate text-16 text-secondary/80">{messages[index]}</p>
          <p class="mt-3 flex items-center gap-5 text-12 font-bold">
            {minutes} min ago
            <span class="size-5 rounded-full bg-primary" />
          </p>
        </div>
      </li>
    ))}
  </ul>
)
