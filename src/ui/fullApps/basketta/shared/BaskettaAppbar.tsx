import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

export function BaskettaAppbar({ title }: { title: string }) {
  return (
    <AppBar
      class="bg-surface text-heading elevation-4"
      leading={<BackButton class="rounded-4! text-primary" />}
      title={title}
    />
  )
}
