/** Who uses the app. */
export const user = {
  name: 'Rowan Teller',
  image: 'user',
  email: 'rowan@example.com',
  phone: '0123456789',
}

/** Lets the homes of the demo. */
export const owner = { name: 'Maya J. Linden', image: 'chat_1' }

/** All homes stand in one street. */
export const address = (house: number) => `${house} Juniper Road, Bandra West, Mumbai`
