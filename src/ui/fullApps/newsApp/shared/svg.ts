/** Where the app's own drawings lie. */
export const svg = 'assets/images/fullApps/newsapp/svg/'
