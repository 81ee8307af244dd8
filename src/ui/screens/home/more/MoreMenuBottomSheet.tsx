import { useSignal } from '@preact/signals'
import { Switch } from '@/toolkit/controls/choices'
import { heavyImpact, vibrate } from '@/toolkit/device/haptics'
import { openLink } from '@/toolkit/device/links'
import type { Navigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { type ColorTheme, colorThemes } from '@/ui/theme/colors'
import { changeTextDirection, changeTheme, themeAndRTL } from '@/ui/theme/themeAndRTL'
import { urls } from '../urls'
import '@/toolkit/componentClasses.css'
import './more.css'

export const showMoreMenu = (navigation: Navigation) =>
  showSheet(navigation, () => <MoreMenuBottomSheet />, {
    tall: true,
    label: 'Settings',
    class: 'rounded-t-20 overflow-hidden bg-background',
  })

/**
 * The app's only settings. A new colour or text direction applies to this sheet, too, not only to the page behind it.
 */
function MoreMenuBottomSheet() {
  return (
    // All sizes inside depend on the size of the sheet: 1cqh is 1 % of its height.
    <div class="scroll-y h-[min(90dvh,max(75dvh,515px))] w-full px-25">
      <div class="@container-size h-[max(100%,515px)] w-full">
        <div class="flex h-full flex-col text-22.5 font-medium text-primary">
          <h2 class="ps-15 py-[5cqh]">Theme</h2>
          <ColorThemes />
          <RTLSwitch />
          <hr class="mt-[4cqh] mb-[2.5cqh] border-primary" />
          <BuyNow />
          <p class="mt-auto text-center text-15 font-normal text-black">Made By</p>
          <img src="assets/images/harbex_logo.svg" alt="" class="mx-auto mt-[1.25cqh] mb-20" />
        </div>
      </div>
    </div>
  )
}

function ColorThemes() {
  const choose = (theme: ColorTheme) => {
    heavyImpact()
    vibrate()
    changeTheme(theme)
  }
  return (
    <div class="mb-[2.5cqh] flex flex-wrap justify-center">
      {colorThemes.map((theme, index) => (
        <button
          key={theme.primary}
          type="button"
          aria-label={`Colour theme ${index + 1}`}
          class="dims mx-[calc((33cqw-var(--size))/2)] mb-[5cqh] size-(--size) rounded-full [--size:min(25cqw,20cqh)]"
          style={`background:linear-gradient(to right,${theme.primary},${theme.primaryContainer});box-shadow:0 2.5px 15px ${theme.primaryContainer}80`}
          onClick={() => choose(theme)}
        />
      ))}
    </div>
  )
}

function RTLSwitch() {
  const isOn = useSignal(themeAndRTL.value.textDirection === 'rtl')
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the `Switch` is the control
    <label class="flex cursor-pointer items-center justify-between px-[4cqw]">
      RTL Enable
      <Switch label="RTL Enable" on={isOn} onChange={(on) => changeTextDirection(on ? 'rtl' : 'ltr')} />
    </label>
  )
}

function BuyNow() {
  return (
    <button
      type="button"
      class="ink h-[11.25cqh] shrink-0 rounded-20 bg-linear-to-r from-primary to-primary-container text-center text-20 font-bold text-background shadow-[2.5px_2.5px_15px_1px] shadow-primary-container/50"
      onClick={() => openLink(urls.sales)}
    >
      Buy Now
    </button>
  )
}
