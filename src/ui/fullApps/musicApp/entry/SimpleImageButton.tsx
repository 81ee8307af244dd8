interface SimpleImageButtonProps {
  /** Name of the logo's file. */
  picture: 'apple_logo' | 'google_logo'
  children: string
}

/** A button for signing in with an account of another service. It dims while pressed, but does nothing. */
export function SimpleImageButton({ picture, children }: SimpleImageButtonProps) {
  return (
    <button type="button" class="dims p-16 sideways:py-8">
      <span class="form-row flex items-center justify-center gap-25 rounded-10 border border-black bg-white text-16/19">
        <img src={`assets/images/fullApps/music/${picture}.png`} alt="" class="size-25" />
        {children}
      </span>
    </button>
  )
}
