import './fitnessApp.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { generateRoute } from './routes'

/** The fitness app, with its own page stack: going back closes its pages one by one, and only then the demo. */
export function Fitnessmain() {
  return <NestedApp routes={generateRoute} first="splash" lang="en-US" />
}
