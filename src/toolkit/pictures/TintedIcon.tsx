/** An icon from an SVG file in the text's colour, whatever colours the file has. Size and colour come with `class`. */
export function TintedIcon({ src, class: className = '' }: { src: string; class?: string }) {
  return (
    <span
      class={`inline-block shrink-0 bg-current ${className}`}
      style={`mask:url("${src}") center/contain no-repeat`}
    />
  )
}
