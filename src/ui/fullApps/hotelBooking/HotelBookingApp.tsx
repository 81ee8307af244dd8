import './hotelBooking.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { generateRoute } from './routes'

/** An application of its own: it opens on its splash, and back closes its pages before it leaves the demo. */
export function HotelBookingApp() {
  return <NestedApp routes={generateRoute} first="/splashScreen" lang="en-US" />
}
