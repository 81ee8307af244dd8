/** Returns the path of one of the app's pictures. */
export const getImagePath = (name: string) => `assets/images/fullApps/fitness/${name}`
