export interface Trip {
  date: string
  /** Pick-up and drop-off. */
  times: readonly [string, string]
  /** Only set for upcoming trips. */
  rideCost?: string
  /** Only set for completed trips. */
  paid?: { finalCost: string; time: string }
}

const evening = ['9:30 PM', '10:10 PM'] as const
const noon = ['11:30 AM', '12:30 PM'] as const
const short = { finalCost: '$50.00', time: '40.00' }
const long = { finalCost: '$80.00', time: '60.00' }

/** The trips of each tab. Past trips intentionally all have the same `times`, even if these contradict `date`. */
export const trips: readonly { tab: string; trips: readonly Trip[] }[] = [
  {
    tab: 'Upcoming',
    trips: [
      { date: 'Today - 9:30 AM ', times: evening, rideCost: '$50' },
      { date: 'Today - 11:30 AM', times: noon, rideCost: '$80' },
      { date: 'Today - 11:30 AM', times: noon, rideCost: '$80' },
    ],
  },
  {
    tab: 'Completed',
    trips: [
      { date: 'Today - 9:30 AM ', times: evening, paid: short },
      { date: 'Yesterday - 11:30 AM', times: evening, paid: long },
      { date: 'Yesterday - 10:30 AM', times: evening, paid: long },
    ],
  },
  {
    tab: 'Canceled',
    trips: [
      { date: 'Today - 9:30 AM ', times: evening },
      { date: 'Yesterday - 11:30 AM', times: evening },
      { date: 'Yesterday - 10:30 AM', times: evening },
    ],
  },
]
