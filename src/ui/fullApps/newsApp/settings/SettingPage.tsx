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

/** The settings are never stored, and have no effect on the app. */
export function SettingPage() {
  const compactLayout = useSignal(true)
  const backgroundRefresh = useSignal(false)
  const nightMode = useSignal(false)
  return (
    <Screen appBar={<NewsAppBar title="Settings" leading={null} />}>
      <div class="scroll-y size-full px-column-20 py-10 text-16/24 font-bold text-black/50">
        <SwitchRow on={compactLayout}>Compact Layout</SwitchRow>
        <Divider class="h-25" />
        <SwitchRow on={backgroundRefresh}>Background Application Refresh</SwitchRow>
        <Divider />
        <LinkRow page={() => <TextSizePage />}>Text Size</LinkRow>
        <Divider />
        <LinkRow page={() => <LanguagePage />}>Languages</LinkRow>
        <Divider />
        <LinkRow page={() => <MediaAutoplayPage />}>Autoplay Media</LinkRow>
        <Divider />
        <LinkRow page={() => <StartupMediaPage />}>Startup Screen</LinkRow>
        <Divider class="h-25" />
        <SwitchRow on={nightMode}>Night Mode</SwitchRow>
        <Divider class="h-25" />
        <PressButton
          class="relative w-full before:absolute before:inset-x-0 before:-inset-y-12"
          onPress={() => {}}
        >
          Terms of Service
        </PressButton>
      </div>
    </Screen>
  )
}

const SwitchRow = ({ on, children }: { on: Signal<boolean>; children: string }) => (
  <div class="flex h-40 items-center">
    <span class="grow">{children}</span>
    <Switch ios on={on} label={children} class="-me-8 text-primary" />
  </div>
)

function LinkRow({ page, children }: { page: () => ComponentChild; children: string }) {
  const navigation = useNavigation()
  return (
    <PressButton
      class="relative flex w-full items-center before:absolute before:inset-x-0 before:-inset-y-12"
      onPress={() => navigation.push(page)}
    >
      <span class="grow">{children}</span>
      <ChevronIcon class="text-24 text-on-background" />
    </PressButton>
  )
}

const Divider = ({ class: className = 'h-35' }: { class?: string }) => (
  <div class={`flex items-center ${className}`}>
    <hr class="grow border-t-2 border-on-background/20" />
  </div>
)
