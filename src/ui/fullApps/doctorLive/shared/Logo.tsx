export const Logo = ({ class: className = 'size-[16dvh]' }: { class?: string }) => (
  <img src="assets/images/fullApps/doctorapp/logo/logo.svg" alt="Dr. Live" class={className} />
)
