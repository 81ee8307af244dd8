import { useNavigation } from '@/toolkit/pages/navigation'
import { InitialsCard } from '../shared/InitialsCard'
import { PlumPage, PlumSheet } from '../shared/PlumPage'
import { age } from '../shared/RelativeDateFormat'
import { GiftOrderDetail } from './GiftOrderDetail'
import { giftorders } from './giftOrders'
import { StatusChip } from './StatusChip'

export function GiftOrderListActivity() {
  const navigation = useNavigation()
  return (
    <PlumPage title="Gift Orders">
      <PlumSheet class="bg-[#f1f1f1] px-10 pt-17 pb-5">
        {giftorders.map((order, index) => (
          <InitialsCard
            key={order.created_on}
            index={index}
            title={order.title}
            text={order.email}
            age={age(order.created_on)}
            badge={<StatusChip status={order.status} />}
            onTap={() => navigation.push(() => <GiftOrderDetail order={order} />)}
          />
        ))}
      </PlumSheet>
    </PlumPage>
  )
}
