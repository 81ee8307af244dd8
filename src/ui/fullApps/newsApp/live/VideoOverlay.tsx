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
  /** Size and position of the video. It is as wide as the screen, unless that would leave no space for the text. */
  const film = useComputed(() => {
    const { width, height } = screenSize.value
    const shown = Math.min(width, height * 0.7 * aspectRatio.value)
    return { width: shown, height: shown / aspectRatio.value, left: (width - shown) / 2 }
  })
  const box = useRef<HTMLElement>(null)
  const { moves, height } = useFloating(box, film, aspectRatio)
  const filmSize = useComputed(() => `width:${film.value.width}px;height:${film.value.height}px;`)
  const filmBox = useComputed(() => filmSize.value + moves.film.value)
  const fullBox = useComputed(() => filmSize.value + moves.full.value)
  const miniBox = useComputed(() => `width:${MINI_WIDTH}px;height:${height.value}px;${moves.mini.value}`)
  const inPipMode = handler.inPipMode.value
  useCover(box, !inPipMode)
  const { height: filmHeight } = film.value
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
        style={moves.whole}
      >
        <div class="absolute top-0 left-0 rounded-10 elevation-12" style={miniBox} />
        <div class="absolute inset-0 origin-top-left overflow-clip bg-white" style={moves.paper}>
          <div class="bg-black" style={{ height: `calc(var(--top-inset) + ${filmHeight}px)` }} />
        </div>
        <LiveVideoInfo video={video} top={filmHeight} hidden={inPipMode} />
        <div class="absolute left-0 origin-top-left overflow-hidden bg-black" style={filmBox}>
          <Clip player={player} class="size-full object-contain" />
        </div>
        {inPipMode ? (
          <div class="absolute top-0 left-0" style={miniBox}>
            <MiniControls
              player={player}
              title={video.title}
              onExpand={handler.disablePip}
              onClose={handler.removeOverlay}
            />
          </div>
        ) : (
          <div class="absolute inset-x-0 top-(--top-inset) mx-auto" style={fullBox}>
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
