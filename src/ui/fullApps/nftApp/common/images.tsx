export const getImagePath = (name: string) => `assets/images/fullApps/nft/${name}`

/** One stone in three lights: a series. */
const lights = ['', 'hue-rotate-50', '-hue-rotate-50']

export const Gem = ({ light = 0, class: className = '' }: { light?: number; class?: string }) => (
  <img
    src={getImagePath('gem.jpg')}
    alt=""
    class={`bg-[#20104e] object-cover object-[50%_30%] ${lights[light % lights.length]} ${className}`}
  />
)

export const Avatar = ({ name, class: className }: { name: string; class: string }) => (
  <img src={getImagePath(name)} alt="" class={`shrink-0 rounded-full object-cover ${className}`} />
)

export const Eth = () => <img src={getImagePath('eth.jpg')} alt="ETH" class="size-20 rounded-full" />
