export const getImagePath = (name: string) => `assets/images/fullApps/vododod/${name}`
