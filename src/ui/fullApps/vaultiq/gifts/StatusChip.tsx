import { statusColor } from '../shared/texts'

export function StatusChip({ status }: { status: string }) {
  return (
    <span
      class="elevation-1 body-small shrink-0 rounded-4 px-10 py-3 font-bold text-white"
      style={`background-color:${statusColor(status)}`}
    >
      {status}
    </span>
  )
}
