export interface SupportTicket {
  title: string
  message: string
  created_on: string
  closed?: boolean
}

export const supporttickets: readonly SupportTicket[] = [
  {
    title: 'How are cryptocurrency transactions recorded? ',
    created_on: '2021-03-01 06:56:00',
    message: 'Cryptocurrency transactions are recorded on a shared, digital ledger called a blockchain.',
  },
  {
    title: 'Are blockchain and cryptocurrencies the same? ',
    created_on: '2021-03-01 05:43:24',
    message: 'No. Blockchain is the technology that allows for cryptocurrencies to work. ',
  },
  {
    title: 'Why are there so many cryptocurrencies? ',
    created_on: '2021-03-01 05:37:05',
    message:
      'People saw the success of Bitcoin and tried to improve existing functionality and provide new functionality with new cryptocurrencies.',
  },
  {
    title: 'Is it legal for me to purchase cryptocurrency in the U.S.?',
    created_on: '2021-03-01 05:33:39',
    message:
      'Yes. In 2013, the U.S. Treasury Department’s Financial Crimes Enforcement Network (FINCEN) stated that it is legal to invest in Bitcoin and use it as a form of payment as long as the seller is willing to accept it.',
    closed: true,
  },
]
