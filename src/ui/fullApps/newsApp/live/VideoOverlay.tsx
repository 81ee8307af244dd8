import { useComputed } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { screenSize } from '@/toolkit/device/screen'
import { Clip } from '@/toolkit/media/Clip'
import { useErrorSnackBar } from '@/toolkit/media/failure'
import { useClip } from '@/toolkit/media/player'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { remoteUrl } from '@/toolkit/pictures/store'
import { FullControls, MiniControls } from './controls'
import type { LiveVideo } from './liveVideos'
import { MINI_WIDTH } from './miniPlayer'
import { useOverlayHandler } from './OverlayHandlerProvider'
import { useCover } from './useCover'
import { useFloating } from './useFloating'

/** The live video above all pages, shown large or as a mini player that can be dragged and thrown. */
export function VideoOverlay() {
  const entry = useOverlayHandler().overlayEntry.value
  return entry ? <VideoOverlayWidget key={entry.id} video={entry.video} /> : null
}

function VideoOverlayWidget({ video }: { video: LiveVideo }) {
  const handler = useOverlayHandler()
  const player = useClip(remoteUrl(video.videoUrl), { loop: true })
  useEffect(player.play, [])
  useErrorSnackBar(player, 'The video')
  const aspectRatio = useComputed(() => {
    const { videoWidth, videoHeight } = player.element
    return player.duration.value && videoHeight ? videoWidth / videoHeight : 16 / 9
  })
  /** The large video's size and position. It is as wide as the screen, unless that would leave no space for the text. */
  const videoRect = useComputed(() => {
    const { width, height } = screenSize.value
    const shownWidth = Math.min(width, height * 0.7 * aspectRatio.value)
    return { width: shownWidth, height: shownWidth / aspectRatio.value, left: (width - shownWidth) / 2 }
  })
  const box = useRef<HTMLElement>(null)
  const { styles, height } = useFloating(box, videoRect, aspectRatio)
  const videoSize = useComputed(() => `width:${videoRect.value.width}px;height:${videoRect.value.height}px;`)
  const videoStyle = useComputed(() => videoSize.value + styles.video.value)
  const fullControlsStyle = useComputed(() => videoSize.value + styles.full.value)
  const miniStyle = useComputed(() => `width:${MINI_WIDTH}px;height:${height.value}px;${styles.mini.value}`)
  const inPipMode = handler.inPipMode.value
  useCover(box, !inPipMode)
  const { height: fullHeight } = videoRect.value
  return (
    <BackGuard
      active={!inPipMode}
      onBack={() => {
        handler.removeOverlay()
        return false
      }}
    >
      <section
        ref={box}
        tabIndex={-1}
        aria-label={video.title}
        data-no-swipe-back={inPipMode ? '' : undefined}
        class="pointer-events-none absolute inset-0 px-[max(var(--start-inset),var(--end-inset))] pb-[calc(var(--bottom-bar)+var(--bottom-inset))] outline-none transition-opacity will-change-transform *:pointer-events-auto starting:opacity-0"
        style={styles.section}
      >
        <div class="absolute top-0 left-0 rounded-10 elevation-12" style={miniStyle} />
        <div class="absolute inset-0 origin-top-left overflow-clip bg-white" style={styles.background}>
          <div class="bg-black" style={{ height: `calc(var(--top-inset) + ${fullHeight}px)` }} />
        </div>
        <LiveVideoInfo video={video} top={fullHeight} hidden={inPipMode} />
        <div class="absolute left-0 origin-top-left overflow-hidden bg-black" style={videoStyle}>
          <Clip player={player} class="size-full object-contain" />
        </div>
        {inPipMode ? (
          <div class="absolute top-0 left-0" style={miniStyle}>
            <MiniControls
              player={player}
              title={video.title}
              onExpand={handler.disablePip}
              onClose={handler.removeOverlay}
            />
          </div>
        ) : (
          <div class="absolute inset-x-0 top-(--top-inset) mx-auto" style={fullControlsStyle}>
            <FullControls player={player} onShrink={handler.enablePip} />
          </div>
        )}
      </section>
    </BackGuard>
  )
}

const LiveVideoInfo = ({ video, top, hidden }: { video: LiveVideo; top: number; hidden: boolean }) => (
  <div
    class={`safe-sides scroll-y absolute inset-x-0 bottom-0 px-15 py-10 transition-[opacity,visibility] duration-100 ${hidden ? 'invisible opacity-0' : 'delay-200'}`}
    style={{ top: `calc(var(--top-inset) + ${top}px)` }}
  >
    <h2 class="title-medium font-bold">{video.title}</h2>
    <p class="body-large text-on-background">{video.description}</p>
  </div>
)
