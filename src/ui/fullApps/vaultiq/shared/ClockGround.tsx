/** The first thing in a scrolling page: keeps the phone's white clock readable once pale things pass under it. */
export const ClockGround = () => (
  <div class="pointer-events-none sticky top-0 z-2 -mb-(--top-inset) h-(--top-inset) bg-primary/80" />
)
