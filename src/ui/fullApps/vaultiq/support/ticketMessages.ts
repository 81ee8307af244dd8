export interface TicketMessage {
  /** Name of the support agent who wrote the message. Left out for the user's own messages. */
  from?: string
  message: string
  created_on: string
}

/** The messages, latest first. Every ticket shows the same ones. */
export const ticketmessages: readonly TicketMessage[] = [
  { created_on: '08:17 am', message: 'How are cryptocurrency transactions recorded? ' },
  {
    from: 'Nadia Brook',
    created_on: '08:16 am',
    message:
      'Yes. In 2013, the U.S. Treasury Department’s Financial Crimes Enforcement Network (FINCEN) stated that it is legal to invest in Bitcoin and use it as a form of payment as long as the seller is willing to accept it.',
  },
  { created_on: '08:14 am', message: 'Is it legal for me to purchase cryptocurrency in the U.S.?' },
  { from: 'Emil Harrow', created_on: '08:12 am', message: 'test message data4' },
  {
    created_on: '08:10 am',
    message:
      'People saw the success of Bitcoin and tried to improve existing functionality and provide new functionality with new cryptocurrencies.',
  },
  { from: 'Sanna Weller', created_on: '08:08 am', message: 'Why are there so many cryptocurrencies? ' },
  {
    created_on: '08:06 am',
    message: 'No. Blockchain is the technology that allows for cryptocurrencies to work. ',
  },
  { from: 'Milo Ferran', created_on: '08:05 am', message: 'Are blockchain and cryptocurrencies the same? ' },
  {
    created_on: '08:04 am',
    message: 'Cryptocurrency transactions are recorded on a shared, digital ledger called a blockchain.',
  },
  { from: 'Ida Ferran', created_on: '08:02 am', message: 'How are cryptocurrency transactions recorded? ' },
]
