import { renderSVG } from 'uqr'
import { useNavigation } from '@/toolkit/pages/navigation'
import { hotelList } from '../hotels/hotels'
import { AppButton } from '../shared/AppButton'
import { HotelPage } from '../shared/HotelPage'

const hotel = hotelList[0]?.name ?? ''
const ticket = [
  ['Name', 'Nora Lindgren'],
  ['Phone Number', '+1 613 555 0142'],
  ['Check in', 'Dec 16, 2020'],
  ['Check Out', 'Dec 27, 2020'],
  ['Hotel', hotel],
  ['Guest', '3'],
] as const

/** A QR code for the reception, with the guest's name, the hotel and the check-in date. */
const qrCode = renderSVG([ticket[0][1], hotel, ticket[2][1]].join('\n'), { border: 0 })

export function ViewTicket() {
  const navigation = useNavigation()
  return (
    <HotelPage title="Ticket" class="flex flex-col gap-20 px-(--side)">
      <article class="scroll-y min-h-0 grow rounded-25 bg-white p-20 sideways:grid sideways:grid-cols-[auto_1fr] sideways:gap-x-30 sideways:py-12">
        <h2 class="text-center text-20/26 font-bold sideways:col-span-2">{hotel}</h2>
        <img
          src={`data:image/svg+xml,${encodeURIComponent(qrCode)}`}
          alt="QR code of the ticket"
          class="mx-auto my-20 size-[25dvh] sideways:my-10 sideways:size-[42dvh]"
        />
        <dl class="grid grid-cols-2 gap-x-10 gap-y-40 border-t-1 border-secondary pt-40 sideways:content-evenly sideways:gap-y-0 sideways:border-0 sideways:pt-0">
          {ticket.map(([label, value]) => (
            <div key={label} class="space-y-5">
              <dt class="text-on-secondary">{label}</dt>
              <dd class="font-bold">{value}</dd>
            </div>
          ))}
        </dl>
      </article>
      <AppButton text="Download Ticket" class="shrink-0" onTap={() => navigation.pop()} />
    </HotelPage>
  )
}
