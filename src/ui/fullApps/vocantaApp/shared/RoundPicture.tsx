export const getImagePath = (name: string) => `assets/images/fullApps/vocantaApp/${name}`

/** A round picture, such as a portrait or a company's logo. */
export function RoundPicture({ name, class: className = 'size-50' }: { name: string; class?: string }) {
  return <img src={getImagePath(name)} alt="" class={`shrink-0 rounded-full object-cover ${className}`} />
}
