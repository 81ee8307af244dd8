import { useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { useDrawer } from '@/toolkit/pages/drawer'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import BookmarkIcon from '~icons/ic/baseline-bookmark'
import CategoryIcon from '~icons/ic/baseline-category'
import HomeIcon from '~icons/ic/baseline-home'
import MailIcon from '~icons/ic/baseline-mail'
import { ShowDown } from '../shared/entrances'
import { EmailContent } from './EmailContent'
import { HomeContent } from './HomeContent'
import { NavigationDrawer } from './NavigationDrawer'
import { NotificationContent } from './NotificationContent'
import { SettingContent } from './SettingContent'

const tabs = [
  { label: 'Home', icon: <HomeIcon /> },
  { label: 'Messages', icon: <MailIcon /> },
  { label: 'Notifications', icon: <BookmarkIcon /> },
  { label: 'Settings', icon: <CategoryIcon /> },
]

export function HomePage() {
  useStatusBar('light', '--background')
  const selectedIndex = useSignal(0)
  const openDrawer = useDrawer(() => <NavigationDrawer />, { class: 'w-304 max-w-[85vw] bg-on-primary' })
  return (
    <Screen
      bottomBar={
        <ShowDown delay={1200}>
          <TabBar chosen={selectedIndex} labels={tabs.map(({ label }) => label)} class="h-60 bg-on-primary">
            {(index, isSelected) => <NavItem icon={tabs[index]?.icon} isSelected={isSelected} />}
          </TabBar>
        </ShowDown>
      }
    >
      <TabFrame
        chosen={selectedIndex}
        pages={[
          () => <HomeContent onAvatar={openDrawer} />,
          () => <EmailContent />,
          () => <NotificationContent />,
          () => <SettingContent />,
        ]}
        keepMounted
        back="out"
      />
      <div class="absolute clock-ground z-1 bg-background/90" />
    </Screen>
  )
}

const NavItem = ({ icon, isSelected }: { icon: ComponentChild; isSelected: boolean }) => (
  <span class={`flex flex-col items-center text-24 transition-colors ${isSelected ? 'text-primary' : ''}`}>
    {icon}
    <span class={`mt-5 size-5 rounded-full bg-primary transition-transform ${isSelected ? '' : 'scale-0'}`} />
  </span>
)
