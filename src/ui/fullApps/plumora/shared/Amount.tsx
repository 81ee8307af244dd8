interface AmountProps {
  label: string
  amount: string
  class?: string
}

/** A line of a bill, in a `<dl>`. */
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
