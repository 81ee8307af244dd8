import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { EnDisButton } from '../shared/buttons'
import { AirTimePage } from './AirTimePage'
import { type Operator, operators } from './operators'
import { RechargeAmountPage } from './RechargeAmountPage'

export function AirTimeOperatorList() {
  const navigation = useNavigation()
  const selectedoperator = useSignal<Operator | undefined>(undefined)
  const operator = selectedoperator.value
  return (
    <AirTimePage
      bottom={
        operator && (
          <EnDisButton onPress={() => navigation.push(() => <RechargeAmountPage operator={operator} />)}>
            Next
          </EnDisButton>
        )
      }
    >
      <h2 class="title-large text-primary-container">Select Operator</h2>
      <div class="-mx-8 grid grid-cols-[repeat(auto-fill,minmax(min(30%,150px),1fr))] gap-8 py-10">
        {operators.map((option) => (
          <OperatorCard
            key={option.name}
            operator={option}
            selected={option === operator}
            onSelect={() => {
              selectedoperator.value = option
            }}
          />
        ))}
      </div>
    </AirTimePage>
  )
}

interface OperatorCardProps {
  operator: Operator
  selected: boolean
  onSelect: () => void
}

const OperatorCard = ({ operator, selected, onSelect }: OperatorCardProps) => (
  <button
    type="button"
    aria-pressed={selected}
    class={`ink elevation-1 flex aspect-[0.8] flex-col items-center justify-center gap-6 rounded-10 border border-white px-4 transition-colors ${selected ? 'bg-primary-container/70 text-white' : 'bg-[#eeeeee] text-black/70'}`}
    onClick={onSelect}
  >
    <img src={`assets/images/fullApps/vaultiq/${operator.logo}`} alt="" class="size-[min(80px,19vw)]" />
    <span class="body-small line-clamp-2 text-center font-bold">{operator.name}</span>
  </button>
)
