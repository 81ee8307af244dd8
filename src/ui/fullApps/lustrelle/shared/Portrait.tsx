import { Picture } from './pictures'

/** A round picture on a raised disc. */
export function Portrait({ name, class: className = 'size-50 p-2' }: { name: string; class?: string }) {
  return (
    <div class={`box-content shrink-0 bg-background outer-circular-decoration ${className}`}>
      <Picture name={name} class="size-full rounded-full" />
    </div>
  )
}
