/** What an order costs, whatever the cart holds. Nothing is added up: who changes an amount changes the total, too. */
export const bill = {
  amounts: [
    { label: 'Total Price', amount: '$1000.0' },
    { label: 'Delivery Charge', amount: '$ 100.0' },
    { label: 'Discount', amount: '$ 10.0' },
  ],
  grandTotal: '$ 890.0',
  /** The checkout has its own. */
  checkout: { items: 4, total: '$400.00' },
}
