import type { Product } from './products'

interface ProductTitleAndPriceProps {
  product: Product
  titleFirst?: boolean
}

/** The product's name and prices, on its page and at the top of the variant sheet. */
export function ProductTitleAndPrice({ product, titleFirst = false }: ProductTitleAndPriceProps) {
  const { name, price, descprice } = product
  const title = <h1 class="title-large px-20 py-10 text-black">{name}</h1>
  const percentOff = 100 - (Number(descprice) / Number(price)) * 100
  return (
    <>
      {titleFirst && title}
      <p class="title-large px-20 py-5">
        <bdi>$ {descprice}</bdi>
      </p>
      <p class="flex items-center gap-10 px-20">
        <s>
          <bdi>$ {price}</bdi>
        </s>
        <span class="rounded-4 bg-primary/20 p-4 text-11 tracking-[0.5px] text-primary">
          {percentOff.toFixed(1)}% off
        </span>
      </p>
      {!titleFirst && title}
    </>
  )
}

export function Heading({ children }: { children: string }) {
  return <h2 class="title-medium px-20 pt-10 pb-5 text-primary">{children}</h2>
}
