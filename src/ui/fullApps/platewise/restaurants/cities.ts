export interface City {
  id: number
  name: string
  /** Shown in the round badge, in upper case. */
  code: string
}

export const citylist: readonly City[] = [
  { id: 1, name: 'Brooklyn', code: 'br' },
  { id: 2, name: 'Queens', code: 'qe' },
  { id: 3, name: 'Manhattn', code: 'mh' }, // sic
  { id: 4, name: 'Richmond', code: 'ri' },
  { id: 5, name: 'Buffalo', code: 'bf' },
  { id: 6, name: 'Rochester', code: 'rh' },
  { id: 7, name: 'Yonkers', code: 'yo' },
  { id: 8, name: 'Syracuse', code: 'sy' },
  { id: 9, name: 'Albany', code: 'al' },
  { id: 10, name: 'New Rochelle', code: 'nr' },
  { id: 11, name: 'Mount Vernon', code: 'mv' },
  { id: 12, name: 'Schenectady', code: 'sc' },
  { id: 13, name: 'Utica', code: 'ut' },
  { id: 14, name: 'White Plains', code: 'wp' },
  { id: 15, name: 'Niagara Falls', code: 'nf' },
]
