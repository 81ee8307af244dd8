import { Name } from '../shared/DoctorDesignConfig'

/** The grey label of a field. */
export function Title({ children }: { children: string }) {
  return <Name class="mb-8 ps-[3vw] font-bold text-secondary">{children}</Name>
}
