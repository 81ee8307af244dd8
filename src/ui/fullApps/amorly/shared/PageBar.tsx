import type { ComponentChild } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { AppBar } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import NotificationsIcon from '~icons/ic/outline-notifications'
import { NotificationActivity } from '../notifications/NotificationActivity'
import { showFilter } from './showFilter'

interface PageBarProps {
  title: ComponentChild
  /** Called when the back arrow is tapped, instead of closing the page. */
  onBack?: () => void
  actions?: ComponentChild
}

export function PageBar({ title, onBack, actions }: PageBarProps) {
  return (
    <AppBar
      centered
      class="bg-background"
      leading={<BackButton onTap={onBack} />}
      title={<strong>{title}</strong>}
      actions={actions}
    />
  )
}

/** The buttons at the end of the app bar, on all pages that show people. */
export function PeopleActions() {
  const navigation = useNavigation()
  return (
    <>
      <IconButton label="Notifications" onTap={() => navigation.push(() => <NotificationActivity />)}>
        <NotificationsIcon />
      </IconButton>
      <IconButton label="Filter" onTap={() => showFilter(navigation)}>
        <TintedIcon src="assets/images/fullApps/amorly/filter.svg" class="size-24" />
      </IconButton>
    </>
  )
}
