import './hotelBooking.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { generateRoute } from './routes'

/** A nested app that starts with a splash screen. Going back closes its pages one by one, then the demo. */
export function HotelBookingApp() {
  return <NestedApp routes={generateRoute} first="/splashScreen" lang="en-US" />
}
