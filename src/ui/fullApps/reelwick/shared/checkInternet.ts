/** Whether the phone is online, by whatever it may be: mobile data, Wi-Fi or a cable. */
export const checkInternet = () => navigator.onLine
