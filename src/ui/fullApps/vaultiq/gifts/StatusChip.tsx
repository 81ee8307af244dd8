import { statusColor } from '../shared/texts'

export const StatusChip = ({ status }: { status: string }) => (
  <span
    class="elevation-1 body-small shrink-0 rounded-4 px-10 py-3 font-bold text-white"
    style={`background-color:${statusColor(status)}`}
  >
    {status}
  </span>
)
