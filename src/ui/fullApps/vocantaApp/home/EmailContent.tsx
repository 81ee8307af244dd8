import SearchIcon from '~icons/ic/baseline-search'
import EditLocationIcon from '~icons/ic/outline-edit-location'
import { RoundPicture } from '../shared/RoundPicture'

interface Message {
  sender: string
  picture: string
  text: string
  unread: string
}

const companies: readonly Message[] = [
  { sender: 'Google', picture: 'google.png', text: 'Are you available for an interview', unread: '2' },
  { sender: 'Facebook', picture: 'facebook.jpg', text: 'We are looking forward to taking', unread: '1' },
  { sender: 'Dribble', picture: 'drible.jpg', text: 'Are you available for an interview', unread: '4' }, // sic
]

const people = [
  { sender: 'Noor Castellan', picture: 'girl.jpg' },
  { sender: 'Finn Aldery', picture: 'boy1.jpg' },
  { sender: 'Samira Oduya', picture: 'girl2.jpg' },
  { sender: 'Victor Hallam', picture: 'boy2.jpg' },
] as const
const texts = [
  'We are looking for web developer', // sic
  'I checked your portfolio,it looks..', // sic
  'Are you available for an interview',
] as const
const individuals: readonly Message[] = ['2', '1', '4', '6', '3', '8', '2', '4', '1', '3'].map(
  (unread, index) => ({
    ...(people[index % people.length] as (typeof people)[number]),
    text: texts[index % texts.length] as string,
    unread,
  }),
)

/** The "Messages" tab. Display only: nothing on it can be tapped. */
export function EmailContent() {
  return (
    <main class="scroll-y size-full px-column-20 pt-[calc(var(--top-inset)+20px)] pb-10">
      <header class="flex items-center gap-15 text-24 text-primary">
        <h1 class="grow text-18 font-bold text-secondary">Message</h1>
        <SearchIcon />
        <EditLocationIcon />
      </header>
      <p class="mt-20 flex h-[6dvh] min-h-44 items-center gap-10 rounded-10 border border-secondary/80 px-20 text-16 text-secondary/80">
        <SearchIcon class="text-24" />
        Search chat or message
      </p>
      <h2 class="my-20 text-14 font-bold">Companies</h2>
      <Messages messages={companies} />
      <h2 class="mt-10 mb-20 text-14 font-bold">Individual Messages</h2>
      <Messages messages={individuals} />
    </main>
  )
}

const Messages = ({ messages }: { messages: readonly Message[] }) => (
  <ul>
    {messages.map(({ sender, picture, text, unread }, index) => (
      <li key={index} class="mb-22 flex items-center gap-10 text-16 text-secondary/80">
        <RoundPicture name={picture} />
        <div class="min-w-0 grow">
          <p class="flex justify-between gap-10">
            <span class="truncate">{sender}</span>
            <span class="shrink-0">11.45 am</span>
          </p>
          <p class="flex items-center justify-between gap-10">
            <span class="truncate">{text}</span>
            <span class="h-15 w-18 shrink-0 rounded-20 bg-(--choice) text-center text-12/15 font-bold text-black">
              {unread}
            </span>
          </p>
        </div>
      </li>
    ))}
  </ul>
)
