import type { ComponentChildren } from 'preact'
import { urls } from '../urls'
import { MoreFeatureComingSoonContainer } from './MoreFeatureComingSoonContainer'
import { TopBackgroundContainer } from './TopBackgroundContainer'

interface CataloguePageProps {
  title: string
  /** The class that animates the header when the app starts. */
  headerClass?: string
  /** The section's name in the note at the end of the page. */
  section: string
  /** The key in `urls.featureRequests` of the URL that the note links to. */
  requests: keyof typeof urls.featureRequests
  /** Whether some entries aren't rendered yet. Until they are, the note at the end of the page is left out. */
  unfinished?: boolean
  children: ComponentChildren
}

/**
 * A catalogue page: a header, overlapped by the entries, which are in two columns on a wide screen. The padding at the
 * end keeps the last entry clear of the bottom bar.
 */
export function CataloguePage({ title, headerClass = '', section, requests, ...props }: CataloguePageProps) {
  return (
    <div class="scroll-y size-full pb-[calc(100px+var(--bottom-inset))]">
      <div class={`sticky clock-ground z-1 -mb-(--top-inset) bg-secondary/90 ${headerClass}`} />
      <div class="relative">
        <div class={`absolute inset-x-0 top-0 ${headerClass}`}>
          <TopBackgroundContainer title={title} />
        </div>
        <div class="relative grid grid-cols-[85vw] justify-center gap-x-[2vw] pt-[calc(15dvh+var(--top-inset))] min-[700px]:grid-cols-[41.5vw_41.5vw] pointer-events-none *:pointer-events-auto">
          {props.children}
          {!props.unfinished && (
            <MoreFeatureComingSoonContainer
              title={section}
              featureRequestUrl={urls.featureRequests[requests]}
            />
          )}
        </div>
      </div>
    </div>
  )
}
