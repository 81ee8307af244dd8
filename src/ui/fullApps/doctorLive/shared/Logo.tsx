export function Logo({ class: className = 'size-[16dvh]' }: { class?: string }) {
  return <img src="assets/images/fullApps/doctorapp/logo/logo.svg" alt="Dr. Live" class={className} />
}
