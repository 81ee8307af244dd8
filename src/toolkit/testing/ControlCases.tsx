import { useComputed, useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { CountryPicker, Flag } from '@/toolkit/controls/CountryPicker'
import { CheckBox, ChoiceChip, RadioRow, Switch } from '@/toolkit/controls/choices'
import { Disclosure } from '@/toolkit/controls/Disclosure'
import { DropDown } from '@/toolkit/controls/DropDown'
import { digits, Field } from '@/toolkit/controls/Field'
import { LikeButton } from '@/toolkit/controls/LikeButton'
import { Pager, useAutoPlay, usePager } from '@/toolkit/controls/Pager'
import { RatingBar, Stars } from '@/toolkit/controls/RatingBar'
import { RangeSlider, Slider } from '@/toolkit/controls/Slider'
import { Spinner } from '@/toolkit/controls/Spinner'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { fastOutSlowIn } from '@/toolkit/motion/curves'
import HeartIcon from '~icons/ic/baseline-favorite'
import { Cases } from './Cases'

export function ControlCases() {
  const on = useSignal(false)
  const size = useSignal('small')
  const text = useSignal('')
  const code = useSignal('')
  const rating = useSignal(0)
  const tab = useSignal(0)
  const letters = useSignal(20)
  const price = useSignal<readonly [number, number]>([50, 2000])
  const likes = useSignal(0)
  const drink = useSignal<string | undefined>(undefined)
  return (
    <Cases>
      <PagerCase />
      <CarouselCase />
      <CheckBox on={on}>With milk</CheckBox>
      <Switch label="Switch" on={on} />
      {['small', 'large'].map((name) => (
        <RadioRow key={name} name="size" chosen={size} value={name}>
          {name}
        </RadioRow>
      ))}
      <ChoiceChip chosen={on.value} onChoose={() => (on.value = !on.value)}>
        Chip
      </ChoiceChip>
      <Field value={text} hint="Only digits" filter={digits} keyboard="numeric" />
      <Field value={text} hint="With a message" message="Too short" />
      <CodeField code={code} />
      <p>Code: {code}</p>
      <CountryPicker initial="IN" class="rounded-8 border p-8">
        {(country) => (
          <span class="flex items-center gap-8">
            <Flag code={country.code} /> {country.dialCode} {country.name}
          </span>
        )}
      </CountryPicker>
      <DropDown hint="Drink" class="w-200 border-b" chosen={drink} choices={['Tea', 'Coffee']} />
      <div>
        <RatingBar rating={rating} starClass="size-32 p-8" />
        <p>Rating: {rating}</p>
        <Stars rating={3.7} starClass="size-20" />
      </div>
      <Slider value={letters} min={15} max={40} step={2.5} label="Letters" text={(size) => `${size} px`} />
      <p>Letters: {letters}</p>
      <RangeSlider range={price} max={5000} label="Price" text={(dollars) => `$${dollars}`} />
      <p>Price: {useComputed(() => price.value.join(' to '))}</p>
      <Disclosure head="How do I pay?" class="rounded-8 border">
        <p class="px-16 pb-16">With a card, or at the door.</p>
      </Disclosure>
      <TabStrip tabs={['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven']} chosen={tab} />
      <div class="flex items-center gap-40 p-24">
        <LikeButton label="Like" onTap={() => likes.value++}>
          <HeartIcon class="text-24 text-[#ff7479]" />
        </LikeButton>
        <span>Likes: {likes}</span>
        <Spinner class="size-36 text-primary" />
      </div>
    </Cases>
  )
}

const colors = ['#746dbd', '#f7699b', '#43a8a7', '#3f95ac']

function PagerCase() {
  const pager = usePager(colors.length, { first: 1 })
  return (
    <div>
      <Pager pager={pager} fraction={0.8} class="h-120 overflow-hidden" label="Colours">
        {(index) => (
          <button
            type="button"
            aria-label={`Colour ${index + 1}`}
            class="mx-5 size-full rounded-8"
            style={`background:${colors[index]}`}
          />
        )}
      </Pager>
      <p>Page: {pager.page}</p>
      <p>Position: {useComputed(() => pager.position.value.toFixed(1))}</p>
    </div>
  )
}

function CarouselCase() {
  const pager = usePager(colors.length, { endless: true })
  useAutoPlay(pager, 4000, 800, fastOutSlowIn)
  return (
    <div>
      <Pager pager={pager} class="h-80 overflow-hidden" label="Carousel">
        {(index) => <div class="size-full" style={`background:${colors[index]}`} />}
      </Pager>
      <p>Slide: {pager.page}</p>
    </div>
  )
}
