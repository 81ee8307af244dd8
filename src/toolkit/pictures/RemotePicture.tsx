import { useSignal } from '@preact/signals'
import { decodeBlurHash } from 'fast-blurhash'
import { useEffect } from 'preact/hooks'
import ErrorIcon from '~icons/ic/baseline-error'
import { forgetPicture, pictureUrl } from './store'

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
const seen = new Map<string, HTMLImageElement>()

/**
 * `data-preload="bakery/cake.webp bakery/oven.webp"` on a card lists the first pictures of the page that it opens. They
 * are fetched on `pointerdown`, before the tap has ended, so that the page doesn't open with blurred pictures.
 */
addEventListener('pointerdown', ({ target }) => {
  const card = (target as Element).closest<HTMLElement>('[data-preload]')
  for (const file of card?.dataset.preload?.split(' ') ?? []) if (!seen.has(file)) fetchAhead(file)
})

async function fetchAhead(file: string) {
  const picture = pictureAt(await pictureUrl(file))
  await picture.decode().then(
    () => seen.set(file, picture),
    () => {}, // the page itself shows the error icon
  )
}

function pictureAt(address: string) {
  const picture = new Image()
  picture.src = address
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
  const address = useSignal(seen.get(file)?.getAttribute('src') ?? '')
  const phase = useSignal<'loading' | 'shown' | 'failed'>(address.peek() ? 'shown' : 'loading')
  useEffect(() => {
    let wanted = true
    const load = () => {
      phase.value = seen.has(file) ? 'shown' : 'loading'
      pictureUrl(file).then((found) => {
        if (wanted) address.value = found
      })
    }
    const tryAgain = () => {
      if (phase.peek() === 'failed') load()
    }
    load()
    addEventListener('online', tryAgain)
    return () => {
      wanted = false
      removeEventListener('online', tryAgain)
    }
  }, [file])
  const onError = () => {
    seen.delete(file)
    if (address.value.startsWith('blob:')) address.value = forgetPicture(file)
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
          src={address.value || undefined}
          alt={alt}
          class={`size-full ${phase.value === 'shown' ? '' : 'opacity-0'}`}
          style="object-fit:inherit;object-position:inherit"
          decoding={seen.has(file) ? 'sync' : 'async'}
          draggable={false}
          onLoad={({ currentTarget }) => {
            const show = () => {
              phase.value = 'shown'
              seen.set(file, pictureAt(address.value))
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
  const place = icon.getBoundingClientRect()
  const isOver = (part: Element) => {
    const box = part.getBoundingClientRect()
    return (
      icon.compareDocumentPosition(part) === Node.DOCUMENT_POSITION_FOLLOWING &&
      (part.matches('img, svg') ||
        [...part.childNodes].some(({ nodeType }) => nodeType === Node.TEXT_NODE)) &&
      Math.max(box.left, place.left) < Math.min(box.right, place.right) &&
      Math.max(box.top, place.top) < Math.min(box.bottom, place.bottom)
    )
  }
  if ([...card.querySelectorAll('*')].some(isOver)) icon.style.visibility = 'hidden'
}

const SIDE = 32

/** Draws the few colours that are encoded in a BlurHash, stretched over the whole box. */
function BlurHash({ hash }: { hash: string }) {
  const paint = (canvas: HTMLCanvasElement | null) => {
    const pixels = new ImageData(SIDE, SIDE)
    pixels.data.set(decodeBlurHash(hash, SIDE, SIDE))
    canvas?.getContext('2d')?.putImageData(pixels, 0, 0)
  }
  return <canvas ref={paint} width={SIDE} height={SIDE} class="absolute inset-0 size-full" />
}
