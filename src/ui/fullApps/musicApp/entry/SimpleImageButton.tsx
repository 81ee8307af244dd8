interface SimpleImageButtonProps {
  /** The name of its logo. */
  picture: 'apple_logo' | 'google_logo'
  children: string
}

/** For signing in with another account; it only answers the finger. */
export function SimpleImageButton({ picture, children }: SimpleImageButtonProps) {
  return (
    <button type="button" class="dims p-16 flat:py-8">
      <span class="form-row flex items-center justify-center gap-25 rounded-10 border border-black bg-white text-16/19">
        <img src={`assets/images/fullApps/music/${picture}.png`} alt="" class="size-25" />
        {children}
      </span>
    </button>
  )
}
