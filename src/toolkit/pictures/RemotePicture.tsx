import { useSignal } from '@preact/signals'
import { decodeBlurHash } from 'fast-blurhash'
import { useEffect } from 'preact/hooks'
import ErrorIcon from '~icons/ic/baseline-error'
import { deleteCachedPicture, pictureUrl } from './store'

interface RemotePictureProps {
  /** Path below the remote base URL: `plumora/man_a1.webp`. */
  file: string
  /** Fills the box with a blurred placeholder until the picture has loaded. */
  blurHash?: string
  alt?: string
  /** Sets size and corners. The picture covers its box, unless `object-fill` or `object-contain` is set. */
  class?: string
  /** The colour of the icon that is shown if the picture can't be loaded. */
  errorClass?: string
}

/** Pictures that have loaded. They are held in memory, so that the browser can show them again at once. */
const loadedPictures = new Map<string, HTMLImageElement>()

/**
 * `data-preload="bakery/cake.webp bakery/oven.webp"` on a card lists the first pictures of the page that it opens. They
 * are fetched on `pointerdown`, before the tap has ended, so that the page doesn't open with blurred pictures.
 */
addEventListener('pointerdown', ({ target }) => {
  const card = (target as Element).closest<HTMLElement>('[data-preload]')
  for (const file of card?.dataset.preload?.split(' ') ?? []) if (!loadedPictures.has(file)) preload(file)
})

async function preload(file: string) {
  const picture = createPicture(await pictureUrl(file))
  await picture.decode().then(
    () => loadedPictures.set(file, picture),
    () => {}, // `RemotePicture` shows the error icon
  )
}

function createPicture(url: string) {
  const picture = new Image()
  picture.src = url
  return picture
}

/** Shows a remote picture, with a blurred placeholder while it loads, and caches it for offline use. */
export function RemotePicture({
  file,
  blurHash,
  alt = '',
  class: className = 'size-full',
  errorClass = 'text-black',
}: RemotePictureProps) {
  const url = useSignal(loadedPictures.get(file)?.getAttribute('src') ?? '')
  const phase = useSignal<'loading' | 'shown' | 'failed'>(url.peek() ? 'shown' : 'loading')
  useEffect(() => {
    let isCurrent = true
    const load = () => {
      phase.value = loadedPictures.has(file) ? 'shown' : 'loading'
      pictureUrl(file).then((newUrl) => {
        if (isCurrent) url.value = newUrl
      })
    }
    const tryAgain = () => {
      if (phase.peek() === 'failed') load()
    }
    load()
    addEventListener('online', tryAgain)
    return () => {
      isCurrent = false
      removeEventListener('online', tryAgain)
    }
  }, [file])
  const onError = () => {
    loadedPictures.delete(file)
    if (url.value.startsWith('blob:')) url.value = deleteCachedPicture(file)
    else phase.value = 'failed'
  }
  return (
    <div class={`remote-picture ${className}`}>
      {phase.value !== 'shown' && blurHash && <BlurHash hash={blurHash} />}
      {phase.value === 'failed' ? (
        <span ref={hideUnderTexts} class={`absolute inset-0 m-auto size-24 text-24 ${errorClass}`}>
          <ErrorIcon class="block" aria-label="Picture not available" />
        </span>
      ) : (
        <img
          data-remote
          src={url.value || undefined}
          alt={alt}
          class={`size-full ${phase.value === 'shown' ? '' : 'opacity-0'}`}
          style="object-fit:inherit;object-position:inherit"
          decoding={loadedPictures.has(file) ? 'sync' : 'async'}
          draggable={false}
          onLoad={({ currentTarget }) => {
            const show = () => {
              phase.value = 'shown'
              loadedPictures.set(file, createPicture(url.value))
            }
            // `load` fires before the picture is decoded. Keep the placeholder until it can be painted.
            currentTarget.decode().then(show, show)
          }}
          onError={onError}
        />
      )}
    </div>
  )
}

/**
 * Hides the error icon if a text or another picture lies on top of it. The missing picture was only a background there,
 * and the icon would be in the way.
 */
function hideUnderTexts(icon: HTMLElement | null) {
  const card = icon?.parentElement?.offsetParent
  if (!icon || !card) return
  const iconBox = icon.getBoundingClientRect()
  const isOver = (part: Element) => {
    const box = part.getBoundingClientRect()
    return (
      icon.compareDocumentPosition(part) === Node.DOCUMENT_POSITION_FOLLOWING &&
      (part.matches('img, svg') ||
        [...part.childNodes].some(({ nodeType }) => nodeType === Node.TEXT_NODE)) &&
      Math.max(box.left, iconBox.left) < Math.min(box.right, iconBox.right) &&
      Math.max(box.top, iconBox.top) < Math.min(box.bottom, iconBox.bottom)
    )
  }
  if ([...card.querySelectorAll('*')].some(isOver)) icon.style.visibility = 'hidden'
}

const CANVAS_SIZE = 32

/** Draws the few colours that are encoded in a BlurHash, stretched over the whole box. */
function BlurHash({ hash }: { hash: string }) {
  const paint = (canvas: HTMLCanvasElement | null) => {
    const pixels = new ImageData(CANVAS_SIZE, CANVAS_SIZE)
    pixels.data.set(decodeBlurHash(hash, CANVAS_SIZE, CANVAS_SIZE))
    canvas?.getContext('2d')?.putImageData(pixels, 0, 0)
  }
  return <canvas ref={paint} width={CANVAS_SIZE} height={CANVAS_SIZE} class="absolute inset-0 size-full" />
}
