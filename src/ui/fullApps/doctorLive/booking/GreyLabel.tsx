import { FieldLabel } from '../shared/DoctorDesignConfig'

/** The grey label of a field. */
export function GreyLabel({ children }: { children: string }) {
  return <FieldLabel class="mb-8 ps-[3vw] font-bold text-secondary">{children}</FieldLabel>
}
