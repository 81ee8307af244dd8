export function Or() {
  return (
    <div class="flex w-full max-w-480 items-center gap-5 px-35 text-12/14">
      <hr class="grow border-black/45" />
      or
      <hr class="grow border-black/45" />
    </div>
  )
}
