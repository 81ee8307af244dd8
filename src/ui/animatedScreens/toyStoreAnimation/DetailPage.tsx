import { useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { Picture } from './pictures'
import type { ToyModel } from './toys'

interface DetailPageProps {
  toy: ToyModel
  onAddToCart: () => void
}

export function DetailPage({ toy, onAddToCart }: DetailPageProps) {
  const navigation = useNavigation()
  /** When the page closes, the picture flies into the cart if this is `CART_TAG`, otherwise back to the toy grid. */
  const tagSuffix = useSignal('')
  const addToCart = () => {
    onAddToCart()
    tagSuffix.value = CART_TAG
    navigation.pop()
  }
  return (
    <Screen
      class="bg-white"
      appBar={<AppBar leading={<BackButton />} class="bg-white" />}
      bottomBar={
        <div class="px-16 pt-8 pb-[calc(16px+var(--bottom-inset))]">
          <ActionButton label="Add to Cart" onTap={addToCart} />
        </div>
      }
    >
      <div class="scroll-y h-full sideways:flex sideways:px-16">
        <div
          class="mx-auto aspect-square w-[min(100%,75dvh)] overflow-hidden sideways:sticky sideways:top-0 sideways:h-full sideways:w-auto sideways:shrink-0 sideways:rounded-12"
          data-shared={`${toy.id}${tagSuffix.value}`}
        >
          <Picture name={toy.picture} alt={toy.title} class="size-full" />
        </div>
        <div class="space-y-8 p-16 sideways:pt-0">
          <div class="flex items-baseline justify-between">
            <h1 class="title-large font-bold">{toy.title}</h1>
            <span class="body-medium">{toy.type}</span>
          </div>
          <p class="title-large font-bold text-primary">
            <bdi>{toy.price}</bdi>
          </p>
          <p class="text-14/21 tracking-[0.5px]">{about}</p>
        </div>
      </div>
    </Screen>
  )
}

/** The suffix of the `data-shared` tag of a toy's picture in the cart. Elsewhere, the tag is only the toy's id. */
export const CART_TAG = '_cartTag'

export function ActionButton({ label, onTap }: { label: string; onTap?: () => void }) {
  return (
    <button
      type="button"
      class="ink h-48 w-full shrink-0 rounded-12 bg-primary text-center text-16 font-bold text-white"
      onClick={onTap}
    >
      {label}
    </button>
  )
}

const about =
  "Lorem Ipsum is simply dummy text of the printing and typesetting industry. Lorem Ipsum has been the industry's standard dummy text ever since the 1500s, when an unknown printer took a galley of type and scrambled it to make a type specimen book. It has survived not only five centuries, but also the leap into electronic typesetting, remaining essentially unchanged. It was popularised in the 1960s with the release of sheets containing Lorem Ipsum passages, and more recently with desktop publishing software including versions of Lorem Ipsum."
