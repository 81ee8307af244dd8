/** The signed-in user. */
export const user = {
  name: 'Rowan Teller',
  image: 'user',
  email: 'rowan@example.com',
  phone: '0123456789',
}

/** The owner of all homes in the demo. */
export const owner = { name: 'Maya J. Linden', image: 'chat_1' }

/** Returns the full address for a house number. All homes are in the same street. */
export const address = (house: number) => `${house} Juniper Road, Bandra West, Mumbai`
