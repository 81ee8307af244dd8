import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Switch } from '@/toolkit/controls/choices'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { PanelPage } from '../shared/PanelPage'
import { KavriPasswordUpdate } from './KavriPasswordUpdate'
import { KavriProfile } from './KavriProfile'

export function KavriSetting() {
  const navigation = useNavigation()
  return (
    <PanelPage title="Settings" class="scroll-y px-column-30 pt-20 pb-(--bar-room)">
      <Group title="Account" icon="set.user.svg">
        <ArrowTile text="Edit Profile" onTap={() => navigation.push(() => <KavriProfile />)} />
        <ArrowTile text="Change Password" onTap={() => navigation.push(() => <KavriPasswordUpdate />)} />
      </Group>
      <Group title="Notifications" icon="set.noti.svg">
        <SwitchTile text="Notifications" startsOn />
        <SwitchTile text="App Notifications" />
      </Group>
      <Group title="Linked Account" icon="set.link.svg">
        <SwitchTile text="Twitter Login" startsOn />
        <SwitchTile text="Facebook Login" />
        <SwitchTile text="Google Login" startsOn />
      </Group>
      <Group title="More" icon="set.more.svg">
        {/* Display only: tapping these entries does nothing. */}
        {['Language', 'About Us', 'Contact Us', 'Feedback', 'Terms & Conditions'].map((text) => (
          <ArrowTile key={text} text={text} />
        ))}
      </Group>
    </PanelPage>
  )
}

const Group = ({ title, icon, children }: { title: string; icon: string; children: ComponentChildren }) => (
  <section class="pb-10">
    <h2 class="mb-4 flex items-center gap-8 border-b border-line py-10 text-16 font-semibold">
      <img src={`assets/images/fullApps/nestora/${icon}`} alt="" class="size-22" />
      {title}
    </h2>
    {children}
  </section>
)

const ArrowTile = ({ text, onTap }: { text: string; onTap?: () => void }) => (
  <button
    type="button"
    class="ink -mx-8 flex h-44 w-[calc(100%+16px)] items-center justify-between rounded-8 px-8 text-14 text-muted"
    onClick={onTap}
  >
    {text}
    <ForwardIcon class="text-15 rtl:-scale-x-100" />
  </button>
)

function SwitchTile({ text, startsOn = false }: { text: string; startsOn?: boolean }) {
  const isOn = useSignal(startsOn)
  return (
    <div class="flex h-44 items-center justify-between text-14 text-muted">
      {text}
      <Switch
        ios
        label={text}
        on={isOn}
        class="-me-8 text-primary [&>span]:origin-[var(--end)] [&>span]:scale-70"
        offClass="bg-black/12"
      />
    </div>
  )
}
