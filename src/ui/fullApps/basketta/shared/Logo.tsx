/** The shop's name, for green grounds. */
export const Logo = ({ class: className = '' }: { class?: string }) => (
  <img src="assets/images/fullApps/basketta/splashlogo.svg" alt="Basketta" class={className} />
)
