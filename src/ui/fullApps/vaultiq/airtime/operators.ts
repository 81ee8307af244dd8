export interface Operator {
  name: string
  logo: string
  /** The amounts offered as buttons, in rupees. If there are none, the user has to type an amount. */
  fixedAmounts: readonly number[]
}

/** The currency symbol of the operators' country. */
export const SYMBOL = '₹'

export const operators: readonly Operator[] = [
  { name: 'Rippla India', logo: 'op1.svg', fixedAmounts: [10, 20, 100, 500, 1000, 5000] },
  { name: 'Rippla India Bundles', logo: 'op1.svg', fixedAmounts: [] },
  {
    name: 'Talkini India',
    logo: 'op2.svg',
    fixedAmounts: [
      7.47, 20, 30, 40, 50, 60, 80, 100, 110, 180, 190, 210, 220, 310, 330, 410, 490, 500, 510, 550, 610, 890,
      1000, 1100, 2000, 3000, 3300, 5000, 5500,
    ],
  },
  { name: 'Talkini India Bundles', logo: 'op2.svg', fixedAmounts: [] },
  {
    name: 'DTH Rippla India',
    logo: 'op3.svg',
    fixedAmounts: [135.15, 269.57, 403.99, 672.83, 1345.66, 2018.5, 2690.6],
  },
  { name: 'DTH Orbiqa India', logo: 'op4.svg', fixedAmounts: [403.99, 672.1] },
  { name: 'DTH Mastiva India', logo: 'op5.svg', fixedAmounts: [135.15, 269.57, 672.1] },
  { name: 'DTH Dayora India', logo: 'op6.svg', fixedAmounts: [67.94, 94.24, 135.88, 271.76] },
  { name: 'DTH Playnza India', logo: 'op7.svg', fixedAmounts: [135.15, 269.57, 403.26] },
  {
    name: 'Barvio India',
    logo: 'op8.svg',
    fixedAmounts: [
      13.88, 27.03, 42.37, 63.56, 67.94, 135.15, 203.09, 230.12, 265.19, 269.57, 311.21, 403.99, 490.93,
      566.9, 672.83, 1008.88, 1344.93,
    ],
  },
  { name: 'Glowen Bundles India', logo: 'op9.svg', fixedAmounts: [] },
  { name: 'Glowen India', logo: 'op9.svg', fixedAmounts: [10, 20, 50, 100, 500, 1000] },
]
