import type { ComponentType } from 'preact'
import LikeIcon from '~icons/ic/outline-favorite-border'
import HomeIcon from '~icons/ic/outline-home'
import NotificationIcon from '~icons/ic/outline-notification-important'
import FilledHomeIcon from '~icons/ic/round-home'
import SearchIcon from '~icons/ic/round-search'
import SettingIcon from '~icons/ic/round-settings'

export interface NavItem {
  label: string
  icon: ComponentType<{ class?: string }>
  /** Shown instead of `icon` while the item is selected in a `FloatingCircleBar`. */
  liftedIcon?: ComponentType<{ class?: string }>
}

export const navItems: readonly NavItem[] = [
  { label: 'Home', icon: HomeIcon },
  { label: 'Search', icon: SearchIcon },
  { label: 'Like', icon: LikeIcon },
  { label: 'Notification', icon: NotificationIcon },
  { label: 'Setting', icon: SettingIcon },
]

export const navTabs: readonly NavItem[] = [
  { label: 'Home', icon: HomeIcon },
  { label: 'Search', icon: SearchIcon },
  { label: 'like', icon: LikeIcon }, // sic
  { label: 'Notification', icon: NotificationIcon },
  { label: 'Settings', icon: SettingIcon },
]

/** Items for `FloatingCircleBar`. The spaces before "Home" centre this label below the circle with the icon. */
export const liftedItems: readonly NavItem[] = [
  { label: '    Home', icon: HomeIcon, liftedIcon: FilledHomeIcon },
  ...navItems.slice(1),
]
