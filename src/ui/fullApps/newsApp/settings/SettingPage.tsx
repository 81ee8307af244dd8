import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { Switch } from '@/toolkit/controls/choices'
import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import ChevronIcon from '~icons/ic/round-chevron-right'
import { NewsAppBar } from '../shared/NewsAppBar'
import { LanguagePage, MediaAutoplayPage, StartupMediaPage } from './choicePages'
import { TextSizePage } from './TextSizePage'

/** Nothing is kept, and nothing else asks for it. */
export function SettingPage() {
  const compactLayout = useSignal(true)
  const backgroundRefresh = useSignal(false)
  const nightMode = useSignal(false)
  return (
    <Screen appBar={<NewsAppBar title="Settings" leading={null} />}>
      <ul class="scroll-y size-full divide-y-2 divide-on-background/20 px-column-20 text-16/24 font-bold text-black/55">
        <SwitchRow on={compactLayout}>Compact Layout</SwitchRow>
        <SwitchRow on={backgroundRefresh}>Background Application Refresh</SwitchRow>
        <LinkRow page={() => <TextSizePage />}>Text Size</LinkRow>
        <LinkRow page={() => <LanguagePage />}>Languages</LinkRow>
        <LinkRow page={() => <MediaAutoplayPage />}>Autoplay Media</LinkRow>
        <LinkRow page={() => <StartupMediaPage />}>Startup Screen</LinkRow>
        <SwitchRow on={nightMode}>Night Mode</SwitchRow>
        <li>
          <PressButton class={row} onPress={() => {}}>
            Terms of Service
          </PressButton>
        </li>
      </ul>
    </Screen>
  )
}

const row = 'flex h-60 w-full items-center'

const SwitchRow = ({ on, children }: { on: Signal<boolean>; children: string }) => (
  <li class={row}>
    <span class="grow">{children}</span>
    <Switch ios on={on} label={children} class="-me-8 text-primary" />
  </li>
)

function LinkRow({ page, children }: { page: () => ComponentChild; children: string }) {
  const navigation = useNavigation()
  return (
    <li>
      <PressButton class={row} onPress={() => navigation.push(page)}>
        <span class="grow">{children}</span>
        <ChevronIcon class="text-24 text-on-background" />
      </PressButton>
    </li>
  )
}
