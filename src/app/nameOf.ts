/** The route's last word is the demo's one name: that of its folder, and of the class that carries its colours. */
export const nameOf = (route: string) => route.slice(route.lastIndexOf('/') + 1)
