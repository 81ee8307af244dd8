import type { Seller } from './names'

export const getImagePath = (name: string) => `assets/images/fullApps/nft/${name}`

/**
 * The artworks, starting with the one that is for sale. Longer lists repeat them, but there are enough that no list has
 * the same one on the screen twice.
 */
const collection = ['gem.jpg', 'image_a.jpg', 'gem_rose.jpg', 'image_b.jpg', 'gem_lagoon.jpg', 'image_c.jpg']

export function Artwork({ index = 0, class: className }: { index?: number; class: string }) {
  return (
    <img
      src={getImagePath(collection[index % collection.length] as string)}
      alt=""
      class={`bg-[#0a0416] object-cover object-[50%_20%] ${className}`}
    />
  )
}

export function Avatar({ name, class: className }: { name: string; class: string }) {
  return <img src={getImagePath(name)} alt="" class={`shrink-0 rounded-full object-cover ${className}`} />
}

export function SellerAvatar({ avatar, hue = 0 }: Seller) {
  return (
    <span style={{ filter: `hue-rotate(${hue}deg)` }}>
      <Avatar name={avatar} class="size-60" />
    </span>
  )
}

export function Eth() {
  return <img src={getImagePath('eth.jpg')} alt="ETH" class="size-20 rounded-full" />
}
