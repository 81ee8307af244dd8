import type { ComponentChild } from 'preact'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { Badge, Card, CardPicture, CardTexts } from '../shared/Card'
import { Square } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'
import { Turning } from '../shared/motion'
import type { AppointmentModel } from './appointments'

interface AppointmentCardProps {
  appointment: AppointmentModel
  /** The doctor's name. In a search, the matching text is highlighted. */
  name: ComponentChild
  /** Rotates the icon at the end of the card. */
  turn?: AnimationControls
  onTap?: () => void
}

export function AppointmentCard({ appointment, name, turn, onTap }: AppointmentCardProps) {
  const { image, callType, typeIcon, status, time } = appointment
  const icon = <DoctorIcon name={typeIcon} class="size-22" />
  return (
    <Card label={appointment.name} onTap={onTap}>
      <CardPicture image={image}>
        <Badge>
          <DoctorIcon name={typeIcon} class="size-18" />
        </Badge>
      </CardPicture>
      <CardTexts>
        <span class="truncate font-bold text-black">{name}</span>
        <span class="text-10 whitespace-pre text-on-background">
          {callType}
          <span class="text-primary">{status}</span>
        </span>
        <span class="text-10 font-semibold text-on-background">{time}</span>
      </CardTexts>
      <Square class="me-14 size-48">{turn ? <Turning controller={turn}>{icon}</Turning> : icon}</Square>
    </Card>
  )
}
