import type { ComponentChildren } from 'preact'
import { YellowButton } from './YellowButton'

/** A picture with a short message, for pages without other content. */
export function EmptyPage({
  picture,
  children,
}: {
  picture: ComponentChildren
  children: ComponentChildren
}) {
  return (
    <div class="scroll-y flex size-full flex-col items-center justify-center gap-24 p-24 sideways:gap-12 text-center text-18">
      {picture}
      {children}
    </div>
  )
}

interface NoConnectionProps {
  picture: string
  button: string
  onTap: () => void
}

export function NoConnection({ picture, button, onTap }: NoConnectionProps) {
  return (
    <EmptyPage picture={<img src={picture} alt="" class="w-240 sideways:w-130" />}>
      <h1 data-says-offline>No internet Connection</h1>
      <YellowButton onTap={onTap} class="w-200">
        {button}
      </YellowButton>
    </EmptyPage>
  )
}
