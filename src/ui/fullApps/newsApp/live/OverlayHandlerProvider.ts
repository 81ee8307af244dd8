import { batch, createModel, signal } from '@preact/signals'
import { createContext } from 'preact'
import { useContext } from 'preact/hooks'
import type { LiveVideo } from './liveVideos'

/** The one video that floats above the pages, and whether it does so as a mini player. */
export type OverlayHandlerProvider = InstanceType<typeof OverlayHandlerProvider>
export const OverlayHandlerProvider = createModel(() => {
  const overlayEntry = signal<{ id: number; video: LiveVideo } | undefined>(undefined)
  const inPipMode = signal(false)
  const isRaised = signal(false)
  let lastId = 0
  return {
    overlayEntry,
    inPipMode,
    /** At the top of the screen, wherever it was put. */
    isRaised,
    /** In place of the one shown, and large again. */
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
    /** For as long as it is open. */
    async keepClearOf(sheet: Promise<unknown>) {
      isRaised.value = true
      await sheet
      isRaised.value = false
    },
  }
})

/** A page opened by itself has a handler too, whose videos nobody shows. */
export const OverlayHandlerSlot = createContext(new OverlayHandlerProvider())

export const useOverlayHandler = () => useContext(OverlayHandlerSlot)
