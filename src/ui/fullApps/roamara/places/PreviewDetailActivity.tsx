import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { FloatingBar, GlassBackButton } from '../shared/buttons'
import { Picture } from '../shared/pictures'
import { placeAt } from './places'

/** Shows the preview pictures in full screen. They are the same for all places, so any place will do. */
export function PreviewDetailActivity() {
  useStatusBar('light')
  const { previews } = placeAt({ type: 'toptrips', index: 1 })
  const pager = usePager(previews.length)
  return (
    <main class="relative size-full bg-black">
      <FloatingBar>
        <GlassBackButton />
      </FloatingBar>
      <Pager pager={pager} class="edge-to-edge h-full overflow-hidden" label="Pictures">
        {(index) => <Picture name={previews[index] as string} alt={`Picture ${index + 1}`} />}
      </Pager>
    </main>
  )
}
