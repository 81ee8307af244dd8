import { getImagePath } from '../shared/images'

export interface OnBoardImageProps {
  leftColor: string
  rightColor: string
  /** Relative widths of the two colour blocks behind the picture. */
  leftFlex: number
  rightFlex: number
  title: string
  description: string
  imageName: string
}

/** An arch-shaped picture in front of two colour blocks, with a title and a description below. */
export function OnBoardImage(page: OnBoardImageProps) {
  return (
    <div class="flex size-full flex-col whitespace-pre-line">
      <div class="relative h-[60dvh] shrink-0">
        <div class="flex h-[50dvh]">
          <div style={{ flexGrow: page.leftFlex, background: page.leftColor }} />
          <div style={{ flexGrow: page.rightFlex, background: page.rightColor }} />
        </div>
        <div class="absolute inset-x-0 bottom-0 mx-auto h-[30dvh] w-[calc(100vw-160px)] max-w-[36dvh]">
          {[1, 2, 3].map((ring) => (
            <div
              key={ring}
              class="absolute bottom-[10dvh] border border-b-0 border-white"
              style={{
                inset: `${ring * -32}px ${ring * -32}px 10dvh`,
                borderRadius: `${100 + ring * 32}px ${100 + ring * 32}px 0 0`,
                opacity: 0.28 - ring * 0.07,
              }}
            />
          ))}
          <img
            src={getImagePath(page.imageName)}
            alt=""
            class="relative size-full rounded-t-100 bg-[#0a0416] object-cover"
          />
        </div>
      </div>
      <h1 class="safe-sides mt-[min(40px,4.4dvh)] px-20 text-[min(28px,4dvh)]/[1.21] font-bold landscape:text-28 landscape:whitespace-normal">
        {page.title}
      </h1>
      <p class="safe-sides mt-[min(20px,2.2dvh)] line-clamp-2 ps-20 text-[min(16px,4vw)]/20">
        {page.description}
      </p>
    </div>
  )
}
