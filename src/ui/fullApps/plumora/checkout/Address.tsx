import { GradientButton } from './GradientButton'

/** The checkout's second step. It never lists an address, as the button doesn't add one. */
export function Address() {
  return (
    <div class="flex min-h-full flex-col items-center pb-8">
      <p class="grow pt-8">No Address Found..!!</p>
      <GradientButton class="h-40 w-[50vw] max-w-240">Add New Address</GradientButton>
    </div>
  )
}
