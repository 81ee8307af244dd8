import { canOpenLink, openLink } from '@/toolkit/device/links'

/** The note at the end of each catalogue page: more is coming soon, with a link for feature requests. */
export function MoreFeatureComingSoonContainer(props: { title: string; featureRequestUrl: string }) {
  const openRequestPage = () => {
    const openable = canOpenLink(props.featureRequestUrl)
    console.log(openable)
    if (openable) openLink(props.featureRequestUrl)
  }
  return (
    <div class="col-span-full flex flex-col items-center gap-5 px-[7.5vw] pt-[5dvh]">
      <p class="text-center text-21 font-semibold text-background">
        More {props.title.toLowerCase()} coming soon
      </p>
      <button type="button" class="ink px-4 text-16 text-white underline" onClick={openRequestPage}>
        Tell us what you want?
      </button>
    </div>
  )
}
