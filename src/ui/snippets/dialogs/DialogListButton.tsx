import type { ComponentProps } from 'preact'

/** A button that looks like a card, with a soft dark shadow below its middle. */
export function DialogListButton(props: ComponentProps<'button'>) {
  return (
    <div class="relative mx-20 my-20 h-70 first:mt-10">
      <span class="absolute inset-x-[6%] top-0 h-[52.5%] rounded-b-[50vw] shadow-[0_27.5px_30px_2.5px_#000000bf]" />
      <button
        type="button"
        class="ink relative size-full rounded-15 bg-background px-20 text-center text-22 font-semibold text-primary"
        {...props}
      />
    </div>
  )
}
