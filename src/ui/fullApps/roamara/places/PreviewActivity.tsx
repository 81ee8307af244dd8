import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { MainActivity } from '../home/MainActivity'
import { FloatingBar, GlassBackButton } from '../shared/buttons'
import { Picture } from '../shared/pictures'
import { PreviewDetailActivity } from './PreviewDetailActivity'
import { type PlaceKey, placeAt } from './places'

/** A carousel of a place's preview pictures on a glass card, over a full-screen picture of the place. */
export function PreviewActivity(key: PlaceKey) {
  useStatusBar('light')
  const navigation = useNavigation()
  const place = placeAt(key)
  return (
    <main class="relative size-full">
      <Picture name={place.picture} alt={place.name} class="edge-to-edge absolute inset-0" />
      <FloatingBar>
        <GlassBackButton />
      </FloatingBar>
      <div class="absolute inset-x-0 bottom-0 sideways:flex sideways:items-end sideways:gap-10">
        <section class="glass-box mx-column-10 mb-[11dvh] flex h-[max(185px,100dvh/4.5)] flex-col justify-evenly overflow-clip rounded-40 sideways:ms-10 sideways:me-0 sideways:mb-10 sideways:w-3/5 sideways:shrink-0">
          <h1 class="px-20 text-30/38">Preview</h1>
          <Carousel previews={place.previews} />
        </section>
        <div class="glass-box-curve bg-white/20 min-h-[calc(100dvh/6)] px-column-30 pt-30 pb-[calc(12px+var(--bottom-inset))] sideways:-me-(--end-inset) sideways:grow sideways:ps-25 sideways:pe-[calc(25px+var(--end-inset))]">
          <button
            type="button"
            class="ink w-full rounded-25 bg-primary py-13 text-center text-25/34 text-white"
            onClick={() => navigation.replaceAbove('', () => <MainActivity />)}
          >
            Book now
          </button>
        </div>
      </div>
    </main>
  )
}

function Carousel({ previews }: { previews: readonly string[] }) {
  const navigation = useNavigation()
  const pager = usePager(previews.length, { endless: true })
  return (
    <Pager pager={pager} fraction={0.4} class="h-120 w-full" label="Preview">
      {(index) => (
        <button
          type="button"
          aria-label={`Picture ${index + 1}`}
          class="ink size-full rounded-29 p-4"
          onClick={() => navigation.push(() => <PreviewDetailActivity />)}
        >
          <Picture name={previews[index] as string} class="size-full rounded-25" />
        </button>
      )}
    </Pager>
  )
}
