import type { ComponentChildren } from 'preact'

/** A scrollable page of test cases. */
export function Cases({ children }: { children: ComponentChildren }) {
  return <div class="scroll-y size-full space-y-16 bg-background p-16">{children}</div>
}

/** A button that starts a test case. */
export function CaseButton({ children, onTap }: { children: string; onTap: () => void }) {
  return (
    <button type="button" class="ink rounded-8 bg-black/5 px-12 py-8 text-14" onClick={onTap}>
      {children}
    </button>
  )
}
