import { useSignal } from '@preact/signals'
import { Switch } from '@/toolkit/controls/choices'
import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useEntrance } from '../shared/entrance'
import { LabelledField } from '../shared/LabelledField'
import { MainButton } from '../shared/MainButton'
import { BackArrow, PageBar } from '../shared/PageBar'
import { TagChip } from '../shared/TagChip'

/** A form to add a card. Nothing is saved: the button at the bottom just closes the page. */
export function PaymentMethodsActivity() {
  const navigation = useNavigation()
  const entrance = useEntrance(11)
  const { slide } = entrance
  const selectedCardType = useSignal('Debit')
  const saveCard = useSignal(false)
  return (
    <Screen appBar={<PageBar title="Payment Method" leading={<BackArrow entrance={entrance} />} />}>
      <form
        class="scroll-y flex size-full flex-col gap-24 px-column-20 pt-20 pb-[calc(24px+var(--bottom-inset))]"
        onSubmit={(event) => event.preventDefault()}
      >
        <SlideAnimation {...slide(2, 'fromLeft')}>
          <h2 class="text-18 font-bold text-heading">Payment Method</h2>
        </SlideAnimation>
        <div class="grid grid-cols-3 gap-12">
          {['Credit', 'Debit', 'Visa'].map((type, index) => (
            <SlideAnimation key={type} {...slide(3 + index, 'fromLeft')}>
              <TagChip tag={type} chosen={selectedCardType} />
            </SlideAnimation>
          ))}
        </div>
        <SlideAnimation {...slide(6, 'fromRight')}>
          <LabelledField
            label="Card number"
            hint="Enter Card number"
            value={useSignal('9090 8080 7070 6060')}
            passwordChar="•"
            keyboard="numeric"
          />
        </SlideAnimation>
        <div class="grid grid-cols-2 gap-16">
          <SlideAnimation {...slide(7, 'fromRight')}>
            <LabelledField label="Exp.. date" hint="Enter Exp.. date" value={useSignal('10 / 2022')} />
          </SlideAnimation>
          <SlideAnimation {...slide(8, 'fromRight')}>
            <LabelledField
              label="CVV"
              hint="Enter CVV"
              value={useSignal('482')}
              passwordChar="•"
              keyboard="numeric"
            />
          </SlideAnimation>
        </div>
        <SlideAnimation {...slide(9, 'fromRight')}>
          <LabelledField label="Card holder" hint="Enter Card holder" value={useSignal('Corwin Hale')} />
        </SlideAnimation>
        <SlideAnimation {...slide(10, 'fromRight')} class="flex items-center justify-between">
          <p class="text-15/20">Save card data for future payments</p>
          <Switch label="Save card data" class="-me-6 text-primary" on={saveCard} />
        </SlideAnimation>
        <SlideAnimation {...slide(11, 'fromBottom')}>
          <MainButton onTap={() => navigation.pop()}>Add to Cart</MainButton> {/* sic */}
        </SlideAnimation>
      </form>
    </Screen>
  )
}
