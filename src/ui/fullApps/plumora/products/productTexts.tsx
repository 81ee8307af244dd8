/** Also heads the variant sheet. */
export function ProductTitleAndPrice({ name, titleFirst = false }: { name: string; titleFirst?: boolean }) {
  const title = <h1 class="title-large px-20 py-10 text-black">{name}</h1>
  return (
    <>
      {titleFirst && title}
      <p class="title-large px-20 py-5">
        <bdi>$ 1200</bdi>
      </p>
      <p class="flex items-center gap-10 px-20">
        <bdi class="line-through">$ 1100</bdi>
        <span class="rounded-4 bg-primary/20 p-4 text-11 tracking-[0.5px] text-primary">8.4% off</span>
      </p>
      {!titleFirst && title}
    </>
  )
}

export function Heading({ children }: { children: string }) {
  return <h2 class="title-medium px-20 pt-10 pb-5 text-primary">{children}</h2>
}
