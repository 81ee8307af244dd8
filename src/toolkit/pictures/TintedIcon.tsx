/** Shows an SVG file as an icon in the text's colour, whatever colours the file has. `class` sets size and colour. */
export function TintedIcon({ src, class: className = '' }: { src: string; class?: string }) {
  return (
    <span
      class={`inline-block shrink-0 bg-current ${className}`}
      style={`mask:url("${src}") center/contain no-repeat`}
    />
  )
}
