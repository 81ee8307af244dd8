import type { ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'

/** A white card with a label above it. */
export function LabelledCard({ label, children }: { label: string; children: ComponentChildren }) {
  return (
    <div class="space-y-5">
      <p class="title-small text-black">{label}</p>
      <div class="flex min-h-48 flex-col justify-center rounded-8 border border-black/15 bg-white px-12">
        {children}
      </div>
    </div>
  )
}

export function CardField({ label, ...field }: Omit<FieldProps, 'hint'> & { label: string }) {
  return (
    <LabelledCard label={label}>
      <Field {...field} hint={label} class="flex min-h-46 items-center py-8" inputClass="text-14" />
    </LabelledCard>
  )
}
