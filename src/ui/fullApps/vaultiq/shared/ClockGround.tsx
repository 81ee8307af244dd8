/** The first thing in a scrolling page: keeps the phone's white clock readable once pale things pass under it. */
export function ClockGround() {
  return <div class="sticky clock-ground z-2 -mb-(--top-inset) bg-primary/80" />
}
