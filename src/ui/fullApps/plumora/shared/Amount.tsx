interface AmountProps {
  label: string
  amount: string
  class?: string
}

/** A row of a bill, such as the tax. Has to be placed inside a `<dl>`. */
export function Amount({ label, amount, class: className = '' }: AmountProps) {
  return (
    <div class={`flex justify-between ${className}`}>
      <dt>
        <bdi>{label}</bdi>
      </dt>
      <dd>
        <bdi>{amount}</bdi>
      </dd>
    </div>
  )
}
