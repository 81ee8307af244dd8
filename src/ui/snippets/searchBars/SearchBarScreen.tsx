import './searchBars.css'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { CenteredSearchBar } from './CenteredSearchBar'
import { GradientEndSearchBar } from './GradientEndSearchBar'
import { GradientTileSearchBar } from './GradientTileSearchBar'
import { MoreMenuSearchBar } from './MoreMenuSearchBar'
import { PlainSearchBar } from './PlainSearchBar'
import { UnderlinedSearchBar } from './UnderlinedSearchBar'
import { VoiceSearchBar } from './VoiceSearchBar'

export function SearchBarScreen() {
  useStatusBar('light', '--background')
  return (
    // In browsers that set `keyboard-inset-height`, the extra padding lets the user scroll the last bars above the
    // on-screen keyboard.
    <main class="scroll-y flex size-full flex-col gap-[4dvh] px-[4vw] pt-[5dvh] pb-[calc(5dvh+env(keyboard-inset-height,0px))] *:shrink-0">
      <PlainSearchBar />
      <GradientTileSearchBar />
      <MoreMenuSearchBar />
      <VoiceSearchBar />
      <UnderlinedSearchBar />
      <GradientEndSearchBar />
      <CenteredSearchBar />
    </main>
  )
}
