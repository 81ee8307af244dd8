const src = 'assets/images/fullApps/lexora/topback.svg'
// Preloads the image, so that it is there when the first header slides in.
new Image().src = src

/** The background image of the headers: a square as wide as the screen, of which a header shows the upper part. */
export function TopBack() {
  return (
    <img
      src={src}
      alt=""
      class="absolute inset-x-0 top-0 h-[max(100vw,var(--header)*1.32)] w-full object-cover object-top"
    />
  )
}

/** The background of light app bars: the light strip at the bottom of `topback.svg`. It is fainter behind a title. */
export function TopBackStrip({ titled }: { titled: boolean }) {
  return (
    <span
      class={`edge-to-edge absolute inset-x-0 bottom-0 -z-1 h-56 ${titled ? 'opacity-35' : ''}`}
      style={`background:url("${src}") 0 100% / 412px repeat-x`}
    />
  )
}
