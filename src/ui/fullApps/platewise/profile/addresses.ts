import { signal } from '@preact/signals'

export interface Address {
  address: string
}

/** The newest address first. Changes are kept until the app is closed. */
export const addresslist = signal<readonly Address[]>([
  { address: '6 Harbor Street, Brooklyn, NY 11201' },
  { address: '8 Maple Corner' },
  { address: '9 Harbor Street, Brooklyn, NY 11201, NY 11201' }, // sic
  { address: '2 Harbor Street, Brooklyn, NY 11201' },
  { address: '3 Harbor Street, Brooklyn, NY 11201' },
])
