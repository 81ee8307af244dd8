/** Returns a demo's name, the last part of its route. Its folder and the class with its colours have this name, too. */
export const nameOf = (route: string) => route.slice(route.lastIndexOf('/') + 1)
