import { Picture } from './pictures'

/** A round picture on a raised disc. */
export const Portrait = ({ name, class: className = 'size-50 p-2' }: { name: string; class?: string }) => (
  <div class={`box-content shrink-0 bg-background outer-circular-decoration ${className}`}>
    <Picture name={name} class="size-full rounded-full" />
  </div>
)
