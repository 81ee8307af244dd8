/** The folder of the app's SVG files. */
export const svg = 'assets/images/fullApps/newsapp/svg/'
