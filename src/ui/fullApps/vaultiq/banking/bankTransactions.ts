import type { Transaction } from '../shared/transactions'

type BankTransaction = Required<
  Pick<Transaction, 'type' | 'amount' | 'final_amount' | 'status' | 'created_on'>
>

export const banktransactions: readonly BankTransaction[] = [
  { type: 'topup', amount: '220', final_amount: '200', status: 'paid', created_on: '20/03/2021 11:15 am' },
  { type: 'transfer', amount: '250', final_amount: '220', status: 'paid', created_on: '10/03/2021 08:20 am' },
  { type: 'topup', amount: '170', final_amount: '100', status: 'pending', created_on: '08/07/2020 12:20 pm' },
  { type: 'topup', amount: '20', final_amount: '10', status: 'success', created_on: '02/05/2019 10:20 am' },
]

export const typeColor = (type: string) => (type === 'topup' ? '#3b83fc' : '#17c69b')

const statusColors: Record<string, string> = { paid: '#ff9033', pending: '#ff9033', success: '#422343' }

/** Returns the colour of a status. Any unknown status is red. */
export const statusColor = (status: string) => statusColors[status] ?? '#d32f2f'
