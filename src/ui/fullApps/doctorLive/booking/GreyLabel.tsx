import { FieldLabel } from '../shared/DoctorDesignConfig'

export function GreyLabel({ children }: { children: string }) {
  return <FieldLabel class="mb-8 ps-[3vw] font-bold text-secondary">{children}</FieldLabel>
}
