interface NotificationModel {
  title: string
  message: string
  image: string
  date: string
}

const success = (message: string, date: string): NotificationModel => ({
  title: 'Payment Successful!',
  message,
  image: 'status_success.png',
  date,
})
const cancelled = (hotel: string, date: string): NotificationModel => ({
  title: 'Hotel Booking Cancelled!',
  message: `${hotel} booking was cancelled.`,
  image: 'status_cancel.png',
  date,
})

export const notifications: readonly NotificationModel[] = [
  {
    title: '2 step verification successful',
    message: 'Retro Hotel booking was successful.', // sic
    image: 'status_verification.png',
    date: 'Today',
  },
  {
    title: 'E-Wallet Connected!',
    message: 'E-Wallet successfully connected to application.',
    image: 'status_wallet.png',
    date: 'Today',
  },
  success('Retro Hotel booking was successful.', 'Today'),
  cancelled('Yesteryear Hotel', 'Yesterday'),
  success('Hotel booking booking was successful.', 'Yesterday'), // sic, as in the next ones
  success('Hotel booking booking was successful.', '15 June, 2025'),
  cancelled('Crimson Jewel Hotel', 'Yesterday'),
  success('Hotel booking booking was successful.', '15 June, 2025'),
  success('Hotel booking booking was successful.', '15 June, 2025'),
  success('Secret Court Hotel booking was successful.', '10 June, 2025'),
  cancelled('Oceanside Resort', '10 June, 2025'),
  success('Hotel booking booking was successful.', '01 June, 2025'),
]
