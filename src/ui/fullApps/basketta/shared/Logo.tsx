/** The shop's logo, for green backgrounds. */
export function Logo({ class: className = '' }: { class?: string }) {
  return <img src="assets/images/fullApps/basketta/splashlogo.svg" alt="Basketta" class={className} />
}
