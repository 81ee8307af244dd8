export const svgFolder = 'assets/images/fullApps/newsapp/svg/'
