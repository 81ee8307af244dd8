import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import CloseIcon from '~icons/ic/baseline-close'
import { MainActivity } from '../home/MainActivity'
import { FloatingBar, GlassButton, Icon } from '../shared/buttons'
import { ActionButton, FormField, FormPage, FormTitle, TickRow } from './FormPage'

export function NewsLetterActivity() {
  const navigation = useNavigation()
  const agreeNewsletter = useSignal(false)
  return (
    <FormPage
      class="min-h-[calc(100dvh-100dvh/3.4)]"
      corner={
        <FloatingBar>
          <GlassButton label="Close" onTap={() => navigation.pop()}>
            <CloseIcon />
          </GlassButton>
        </FloatingBar>
      }
    >
      <div class="mx-auto mt-30 w-fit rounded-50 border border-white short:mt-20 sideways:hidden">
        <img
          src="assets/images/fullApps/roamara/svg/newsletter.svg"
          alt=""
          class="milk box-content rounded-50 p-30 short:p-20"
        />
      </div>
      <FormTitle>Weekly Newsletter</FormTitle>
      <p class="pt-10 text-center text-18/25 whitespace-pre-wrap sideways:col-span-2 sideways:pt-5">
        {'Curabitur pretium laoreet vestibulum.\n Maecenas sed ipsum blandit.'}
      </p>
      <FormField hint="Full name" capitals="words" />
      <FormField hint="Email address" type="email" />
      <TickRow on={agreeNewsletter}>I agree to receive newsletters</TickRow>
      <ActionButton
        class="w-[clamp(200px,50vw,260px)]"
        onTap={() => navigation.replaceAbove('', () => <MainActivity />)}
      >
        <Icon name="mail_icon" class="size-26" />
        Subscribe
      </ActionButton>
      <div class="h-[calc(100dvh/45)]" />
    </FormPage>
  )
}
