import { PlumPage, PlumSheet } from '../shared/PlumPage'
import { TableRow } from '../shared/TableRow'
import { CURRENCYSYMBOL } from '../shared/texts'
import { referals } from './referals'

const COLUMNS = 'grid-cols-[3fr_3fr_1fr] *:min-w-0 *:px-4 *:wrap-anywhere'

export function ReferalListActivity() {
  return (
    <PlumPage title="Referral">
      <PlumSheet class="bg-[#f1f1f1] px-10 py-15">
        <TableRow class={`mb-10 text-center font-bold text-primary ${COLUMNS}`}>
          <span>Name</span>
          <span>Email</span>
          <span>{CURRENCYSYMBOL}</span>
        </TableRow>
        {referals.map((friend) => (
          <TableRow key={friend.name} class={`mb-5 text-black ${COLUMNS}`}>
            <span>{friend.name}</span>
            <span class="text-12">{friend.email}</span>
            <span class="text-end font-bold">{friend.amount}</span>
          </TableRow>
        ))}
      </PlumSheet>
    </PlumPage>
  )
}
