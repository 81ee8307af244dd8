import { batch, createModel, signal } from '@preact/signals'
import { createContext } from 'preact'
import { useContext } from 'preact/hooks'
import type { LiveVideo } from './liveVideos'

/** The state of the single video that floats above the pages, either large or as a mini player. */
export type OverlayHandlerProvider = InstanceType<typeof OverlayHandlerProvider>
export const OverlayHandlerProvider = createModel(() => {
  const overlayEntry = signal<{ id: number; video: LiveVideo } | undefined>(undefined)
  const inPipMode = signal(false)
  const isRaised = signal(false)
  let lastId = 0
  return {
    overlayEntry,
    inPipMode,
    /** Whether the mini player is moved to the top of the screen, wherever the user has put it. */
    isRaised,
    /** Shows a video at full size, in place of the current one. */
    insertOverlay: (video: LiveVideo) =>
      batch(() => {
        inPipMode.value = false
        overlayEntry.value = { id: ++lastId, video }
      }),
    removeOverlay() {
      overlayEntry.value = undefined
    },
    enablePip() {
      inPipMode.value = true
    },
    disablePip() {
      inPipMode.value = false
    },
    /** Moves the mini player to the top of the screen until `sheet` is closed. */
    async keepClearOf(sheet: Promise<unknown>) {
      isRaised.value = true
      await sheet
      isRaised.value = false
    },
  }
})

/** The default value is for pages that `screens.html` opens without `NewsApp`. They can't show a video. */
export const OverlayHandlerContext = createContext(new OverlayHandlerProvider())

export const useOverlayHandler = () => useContext(OverlayHandlerContext)
