interface Notification {
  date: string
  title: string
  message: string
}

const discount: Notification = {
  date: 'Feb 28, 2021',
  title: 'Claim Your 20% Discount on new Course',
  message:
    'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua.',
}

export const NotificationList: readonly Notification[] = [
  {
    date: 'Mar 08, 2021',
    title: '50% off on your saved course',
    message:
      'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore now.',
  },
  {
    date: 'Mar 05, 2021',
    title: 'Couse purchased success', // sic
    message:
      'You have purchased the course Design with adobe illustrator cc 2021 - MasterClass. We wish you good luck with this!',
  },
  {
    date: 'Mar 02, 2021',
    title: 'Claim Your 20% Discount on new Course',
    message: 'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor sed magna.',
  },
  discount,
  discount,
]
