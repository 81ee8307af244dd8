/** Keeps the white status bar icons readable over light content. Has to come first in the scroll container. */
export function StatusBarBackground() {
  return <div class="sticky clock-ground z-2 -mb-(--top-inset) bg-primary/80" />
}
