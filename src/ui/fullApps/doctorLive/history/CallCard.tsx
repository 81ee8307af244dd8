import type { ComponentChildren } from 'preact'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { Badge, Card, CardPicture, CardTexts } from '../shared/Card'
import { DoctorIcon } from '../shared/DoctorIcon'
import { Turning } from '../shared/motion'
import type { VoiceModel } from './consultations'

interface CallCardProps {
  call: VoiceModel
  /** The text before the status, such as "Voice call -". */
  label: string
  icon: string
  /** Rotates the icon on the picture. */
  turn: AnimationControls
  onTap?: () => void
  badgeClass?: string
  badgeTurns?: number
  /** Placed at the end of the card. */
  children?: ComponentChildren
}

export function CallCard({
  call,
  label,
  icon,
  turn,
  onTap,
  badgeClass,
  badgeTurns,
  children,
}: CallCardProps) {
  return (
    <Card label={call.name} onTap={onTap}>
      <CardPicture image={call.image}>
        <Badge class={badgeClass}>
          <Turning controller={turn} turns={badgeTurns}>
            <DoctorIcon name={icon} class="size-18" />
          </Turning>
        </Badge>
      </CardPicture>
      <CardTexts>
        <span class="truncate font-bold text-black">{call.name}</span>
        <span class="text-10 text-on-background">
          {label}
          <span class="text-[#2e9e44]">{call.status}</span>
        </span>
        <span class="truncate text-12 text-black">{call.time}</span>
      </CardTexts>
      {children}
    </Card>
  )
}
