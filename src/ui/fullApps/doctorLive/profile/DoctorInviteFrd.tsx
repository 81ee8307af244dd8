import { useSignal } from '@preact/signals'
import { portraitUrl } from '../doctors/doctors'
import { Card, CardPicture, CardTexts } from '../shared/Card'
import { Choice } from '../shared/DoctorDesignConfig'
import { RisingList } from './RisingList'

interface InviteFrdModel {
  image: string
  name: string
  phone: string
  /** Whether the friend is already invited. */
  check: boolean
}

const friend = (name: string, phone: string, check = false): InviteFrdModel => ({
  image: portraitUrl(name),
  name,
  phone,
  check,
})

const friends = [
  friend('Milo Reyes', '+91 98220 04417'),
  friend('Carmen Vidal', '+91 98765 00238'),
  friend('Arjun Mehta', '+91 99300 07152', true),
  friend('Freya Lund', '+91 98450 03386'),
  friend('Priya Nair', '+91 97400 09921', true),
  friend('Hana Mori', '+91 98110 06043'),
  friend('Luca Ferrant', '+91 99670 01875'),
  friend('Nell Hartley', '+91 98330 05290'),
  friend('Tess Amari', '+91 97690 08164'),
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
  <Card class="h-[max(10dvh,84px)]">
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
    <Choice
      label={`Invite ${name}`}
      chosen={invited.value}
      class="me-10 h-44 shrink-0 px-16"
      onTap={() => {
        invited.value = !invited.value
      }}
    >
      Invite
    </Choice>
  )
}
