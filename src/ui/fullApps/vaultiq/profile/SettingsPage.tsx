import type { Signal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Switch } from '@/toolkit/controls/choices'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { GradientButton } from '../shared/buttons'
import { PageBar } from '../shared/PlumPage'

/** The layout of a settings page: a close button at the top and, at the end, an "Update" button that saves nothing. */
export function SettingsPage({ children }: { children: ComponentChildren }) {
  useStatusBar('dark', '--background')
  return (
    <main class="scroll-y relative size-full bg-background text-black">
      <PageBar closes class="ms-5 text-primary-container" />
      <div class="ps-[max(17px,50%-248px)] pe-[max(25px,50%-240px)] pt-[calc(66px+var(--top-inset))] pb-[max(20px,var(--bottom-inset))]">
        {children}
        <div class="ps-8 pt-20">
          <GradientButton>Update</GradientButton>
        </div>
      </div>
    </main>
  )
}

export function SwitchRow({ setting, children }: { setting: Signal<boolean>; children: string }) {
  return (
    <div class="title-small flex items-center gap-10 font-bold">
      <Switch on={setting} label={children} class="text-primary-container" />
      {children}
    </div>
  )
}
