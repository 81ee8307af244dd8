import type { ComponentChildren } from 'preact'
import { addresses } from '../addresses'
import { MoreFeatureComingSoonContainer } from './MoreFeatureComingSoonContainer'
import { TopBackgroundContainer } from './TopBackgroundContainer'

interface CataloguePageProps {
  title: string
  /** How the header comes in. */
  headerClass?: string
  /** What the note at the end calls the section, and where its wishes go. */
  section: string
  requests: keyof typeof addresses.featureRequests
  /** More entries are about to come: the note waits for them. */
  unfinished?: boolean
  children: ComponentChildren
}

/** A header that the entries overlap, in two columns where there is room, and some more at the end for the bottom bar. */
export function CataloguePage({ title, headerClass = '', section, requests, ...props }: CataloguePageProps) {
  return (
    <div class="scroll-y size-full pb-[calc(100px+var(--bottom-inset))]">
      <div class="relative">
        <div class={`absolute inset-x-0 top-0 ${headerClass}`}>
          <TopBackgroundContainer title={title} />
        </div>
        <div class="relative grid grid-cols-[85vw] justify-center gap-x-[2vw] pt-[calc(15dvh+var(--top-inset))] min-[700px]:grid-cols-[41.5vw_41.5vw] pointer-events-none *:pointer-events-auto">
          {props.children}
          {!props.unfinished && (
            <MoreFeatureComingSoonContainer
              title={section}
              featureRequestUrl={addresses.featureRequests[requests]}
            />
          )}
        </div>
      </div>
    </div>
  )
}
