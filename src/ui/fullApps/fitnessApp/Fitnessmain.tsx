import './fitnessApp.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { generateRoute } from './routes'

/** An application of its own: back closes its pages one by one before it leaves the demo. */
export function Fitnessmain() {
  return <NestedApp routes={generateRoute} first="splash" lang="en-US" />
}
