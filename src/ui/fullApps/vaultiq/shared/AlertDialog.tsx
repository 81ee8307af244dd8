import type { ComponentChildren } from 'preact'

interface AlertDialogProps {
  title: string
  titleClass?: string
  children: ComponentChildren
  /** The buttons below the content, in order. */
  actions: readonly { label: string; class?: string; onTap?: () => void }[]
}

/** The content of an alert dialog: a title, any `children`, and a row of buttons. */
export function AlertDialog({ title, titleClass = 'text-black', children, actions }: AlertDialogProps) {
  return (
    <div class="px-24 pt-20 pb-8">
      <h2 class={`title-large pb-16 ${titleClass}`}>{title}</h2>
      {children}
      <div class="-me-16 flex flex-wrap justify-end gap-x-8 pt-20 font-medium">
        {actions.map((action) => (
          <button
            key={action.label}
            type="button"
            class={`ink h-48 rounded-4 px-12 ${action.class ?? 'text-primary'}`}
            onClick={action.onTap}
          >
            {action.label}
          </button>
        ))}
      </div>
    </div>
  )
}
