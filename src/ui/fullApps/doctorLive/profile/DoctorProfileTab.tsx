import { Screen } from '@/toolkit/controls/Screen'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/round-arrow-forward-ios'
import { DoctorSignInScreen } from '../entry/DoctorSignInScreen'
import { ActionSquare, Line, Square, TabAppBar } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'
import { SlideAnimation, Turning, useTurn } from '../shared/motion'
import { openAlone } from '../shared/openAlone'
import { DoctorHelp } from './DoctorHelp'
import { DoctorInviteFrd } from './DoctorInviteFrd'
import { DoctorProfileScreen } from './DoctorProfileScreen'
import { ProfilePhoto, profileImage } from './ProfilePhoto'
import { patient } from './patient'
import { DoctorAppearance, DoctorSecurity, NotificationPro } from './settings'

interface ProfileModel {
  name: string
  icon: string
  open: (navigation: Navigation) => void
  isDestructive?: boolean
}

const rows: readonly ProfileModel[] = [
  {
    name: 'Notification',
    icon: 'notification_02.svg',
    open: (navigation) => navigation.push(() => <NotificationPro />),
  },
  { name: 'Security', icon: 'security.svg', open: (navigation) => navigation.push(() => <DoctorSecurity />) },
  { name: 'Appearances', icon: 'eye.svg', open: (navigation) => navigation.push(() => <DoctorAppearance />) },
  { name: 'Help', icon: 'help.svg', open: (navigation) => navigation.push(() => <DoctorHelp />) },
  {
    name: 'Invite Friends',
    icon: 'invite.svg',
    open: (navigation) => navigation.push(() => <DoctorInviteFrd />),
  },
  {
    name: 'Logout',
    icon: 'logout.svg',
    open: (navigation) => openAlone(navigation, () => <DoctorSignInScreen />),
    isDestructive: true,
  },
]

export function DoctorProfileTab() {
  const navigation = useNavigation()
  const slide = useAnimation(500)
  const turn = useTurn(1000)
  return (
    <Screen
      appBar={
        <TabAppBar
          icon="user_active.svg"
          title="Profile"
          actions={
            <ActionSquare label="Edit profile" onTap={() => navigation.push(() => <DoctorProfileScreen />)}>
              <DoctorIcon name="edit.svg" class="size-20" />
            </ActionSquare>
          }
        />
      }
    >
      <div class="scroll-y size-full px-[6vw] pt-16 pb-20">
        <div class="flex items-center gap-20">
          <ProfilePhoto image={profileImage.value ?? patient.image} />
          <div class="flex min-w-0 flex-col gap-4 text-16 font-semibold text-secondary">
            <h2 class="truncate text-22 font-bold text-black">{patient.name}</h2>
            <p class="truncate">{patient.email}</p>
            <p>India</p>
          </div>
        </div>
        <Line />
        {rows.map((row) => (
          <SlideAnimation key={row.name} slideDirection="fromBottom" animationController={slide}>
            <MenuRow {...row} turn={turn} onTap={() => row.open(navigation)} />
          </SlideAnimation>
        ))}
      </div>
    </Screen>
  )
}

interface MenuRowProps extends ProfileModel {
  turn: AnimationControls
  onTap: () => void
}

/** The row responds to taps everywhere except on its icon, which covers the row's button. */
const MenuRow = ({ name, icon, isDestructive, turn, onTap }: MenuRowProps) => (
  <>
    <div class="relative my-[1.2dvh] flex items-center gap-16 text-16 font-bold">
      <button type="button" aria-label={name} class="ink absolute inset-0 rounded-10" onClick={onTap} />
      <Square class={`relative size-50 ${isDestructive ? 'bg-[#fce7e7]! text-error!' : ''}`}>
        <Turning controller={turn}>
          <DoctorIcon name={icon} />
        </Turning>
      </Square>
      <span class="pointer-events-none relative grow">{name}</span>
      {!isDestructive && (
        <ForwardIcon class="pointer-events-none relative me-8 text-20 text-primary rtl:-scale-x-100" />
      )}
    </div>
    <Line class="" />
  </>
)
