import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

export const BaskettaAppbar = ({ title }: { title: string }) => (
  <AppBar
    class="bg-surface text-heading elevation-4"
    leading={<BackButton class="rounded-4! text-primary" />}
    title={title}
  />
)
