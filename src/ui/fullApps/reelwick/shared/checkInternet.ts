/** Returns whether the device is online, by any kind of connection: mobile data, Wi-Fi or cable. */
export const checkInternet = () => navigator.onLine
