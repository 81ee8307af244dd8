export interface Bank {
  id: string
  name: string
}

export const banks: readonly [Bank, ...Bank[]] = [
  { id: '1', name: 'HDFC Bank' },
  { id: '2', name: 'Access Bank' },
  { id: '3', name: 'Access Bank (Diamond)' },
  { id: '4', name: 'SBI Bank' },
]
