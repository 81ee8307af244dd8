import { useSignal } from '@preact/signals'
import { Card, CardPicture, CardTexts } from '../Card'
import { doctorImage } from '../doctors/doctors'
import { RisingList } from './settings'

interface InviteFrdModel {
  image: string
  name: string
  phone: string
  /** Already invited. */
  check: boolean
}

const friend = (letter: string, name: string, phone: string, check = false): InviteFrdModel => ({
  image: doctorImage(letter),
  name,
  phone,
  check,
})

const friends = [
  friend('d', 'Milo Reyes', '+91 98220 04417'),
  friend('e', 'Carmen Vidal', '+91 98765 00238'),
  friend('f', 'Arjun Mehta', '+91 99300 07152', true),
  friend('g', 'Freya Lund', '+91 98450 03386'),
  friend('h', 'Priya Nair', '+91 97400 09921', true),
  friend('i', 'Hana Mori', '+91 98110 06043'),
  friend('j', 'Luca Ferrant', '+91 99670 01875'),
  friend('k', 'Nell Hartley', '+91 98330 05290'),
  friend('l', 'Tess Amari', '+91 97690 08164'),
]

export function DoctorInviteFrd() {
  return (
    <RisingList title="Invite Friends">
      {friends.map((person) => (
        <FriendCard key={person.image} {...person} />
      ))}
    </RisingList>
  )
}

const FriendCard = ({ image, name, phone, check }: InviteFrdModel) => (
  <Card label={name} class="h-[max(10dvh,84px)]">
    <CardPicture image={image} />
    <CardTexts>
      <span class="truncate font-bold text-black">{name}</span>
      <span class="truncate text-12 font-semibold text-secondary">{phone}</span>
    </CardTexts>
    <InviteButton name={name} check={check} />
  </Card>
)

function InviteButton({ name, check }: Pick<InviteFrdModel, 'name' | 'check'>) {
  const invited = useSignal(check)
  return (
    <button
      type="button"
      aria-label={`Invite ${name}`}
      aria-pressed={invited.value}
      class={`ink me-10 h-44 shrink-0 rounded-30 border-2 border-primary px-16 text-16 font-semibold transition-colors ${invited.value ? 'bg-primary text-white' : 'bg-white text-primary'}`}
      onClick={() => {
        invited.value = !invited.value
      }}
    >
      Invite
    </button>
  )
}
