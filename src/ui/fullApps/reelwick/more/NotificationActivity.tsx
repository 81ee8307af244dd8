export const NotificationActivity = () => null
