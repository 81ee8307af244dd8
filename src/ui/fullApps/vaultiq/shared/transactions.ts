import { account } from './account'

/** A trade, or a payment into or out of the wallet. Only the properties that the app shows are set. */
export interface Transaction {
  id: string
  /** "buy", "sell" or "public payment" */
  trade_type?: string
  to_wallet_address?: string
  crypto_currency_type?: string
  crypto_amount?: string
  naira_amount?: string
  dollar_amount?: string
  /** The URL of a pending trade's payment page, or of a picture with a QR code. */
  qr_code?: string
  status: string
  /** Unix time in seconds, but a formatted date in `banktransactions`. */
  created_on: string
  /** The kind of payment, such as "deposit". */
  type?: string
  message?: string
  first_name?: string
  last_name?: string
  email?: string
  amount?: string
  final_amount?: string
}

/** The properties that most of the transactions below share. */
const common = {
  status: 'Completed',
  crypto_currency_type: 'LTCT',
  to_wallet_address: 'mkJ7tQ2xB9dLw',
  qr_code: '',
  type: 'deposit',
  trade_type: 'buy',
  message: '',
  first_name: 'harbex',
  last_name: '02',
  email: account.email,
}
const SALE_MESSAGE = 'Funds credited to wallet on successful sales'

/** Each entry is a trade and also the payment that it caused, so it is listed both as a trade and as a transaction. */
export const transactions: readonly Transaction[] = [
  {
    ...common,
    id: '1',
    amount: '21',
    crypto_amount: '0.0122467',
    naira_amount: '20',
    dollar_amount: '1',
    created_on: '1608097105',
  },
  {
    ...common,
    id: '2',
    amount: '42',
    crypto_amount: '0.0124307',
    naira_amount: '10',
    dollar_amount: '1',
    created_on: '1608097105',
  },
  {
    ...common,
    id: '3',
    amount: '21',
    crypto_amount: '0.0124812',
    naira_amount: '50',
    dollar_amount: '1',
    created_on: '1601097105',
  },
  {
    ...common,
    id: '4',
    amount: '63',
    crypto_amount: '0.0374001',
    naira_amount: '63',
    dollar_amount: '3',
    created_on: '1001097105',
  },
  {
    ...common,
    id: '5',
    amount: '21',
    crypto_amount: '0.0124667',
    naira_amount: '25',
    dollar_amount: '1',
    created_on: '1506097105',
  },
  {
    ...common,
    id: '6',
    amount: '21',
    crypto_amount: '0.0124667',
    naira_amount: '32',
    dollar_amount: '1',
    created_on: '1608096832',
  },
  {
    ...common,
    id: '7',
    amount: '21',
    crypto_amount: '',
    to_wallet_address: '',
    naira_amount: '29',
    dollar_amount: '1',
    created_on: '1604472297',
  },
  {
    ...common,
    id: '8',
    type: 'credit',
    trade_type: 'sell',
    message: SALE_MESSAGE,
    amount: '19084',
    crypto_amount: '10',
    naira_amount: '84',
    dollar_amount: '80',
    created_on: '1608097105',
  },
  {
    ...common,
    id: '9',
    type: 'credit',
    trade_type: 'public payment',
    message: SALE_MESSAGE,
    amount: '0',
    crypto_amount: '0.0115279',
    naira_amount: '70',
    dollar_amount: '1',
    created_on: '1606891288',
  },
  {
    ...common,
    id: '10',
    amount: '21',
    crypto_amount: '0',
    naira_amount: '29',
    dollar_amount: '1',
    created_on: '1604472297',
  },
]
