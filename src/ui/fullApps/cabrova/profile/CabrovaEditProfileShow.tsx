import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { CabrovaMyAddress } from '../addresses/CabrovaMyAddress'
import { HomePage } from '../home/HomePage'
import { BigButton } from '../shared/BigButton'
import { Page } from '../shared/Page'
import { Picture } from '../shared/pictures'
import { Rule } from '../shared/Rule'
import { CabrovaEditProfile } from './CabrovaEditProfile'
import { CabrovaNewPwd } from './CabrovaNewPwd'

export function CabrovaEditProfileShow() {
  const navigation = useNavigation()
  return (
    <Page
      title="Edit Profile"
      backToHome
      class="flex flex-col pt-30 pb-[calc(20px+var(--bottom-inset))] text-on-primary"
    >
      <ImageAndText />
      <Rule class="mx-(--side) mt-20 mb-6" />
      <div class="flex items-center justify-between ps-(--side) pe-[calc(var(--side)-12px)]">
        <h2 class="text-16 font-semibold">Personal Details</h2>
        <button
          type="button"
          class="ink h-48 rounded-8 px-12 text-15 font-semibold text-[#8a6d00]"
          onClick={() => navigation.push(() => <CabrovaEditProfile />)}
        >
          Edit
        </button>
      </div>
      <ul class="space-y-10 px-(--side)">
        <Detail icon="pro.user.svg">Rowan Teller</Detail>
        <Detail icon="pro.mail.svg">rowan@example.com</Detail>
        <Detail icon="pro.phone.svg">+91 98765 43210</Detail>
        <Detail icon="pro.gender.svg">Male</Detail>
        <Detail icon="pro.password.svg">
          <span class="grow">●●●●●●●</span>
          <Arrow label="Change password" onTap={() => navigation.push(() => <CabrovaNewPwd />)} />
        </Detail>
      </ul>
      <Rule class="mx-(--side) my-10" />
      <div class="flex items-center justify-between px-(--side)">
        <h2 class="text-16 font-semibold">Address</h2>
        <Arrow label="Addresses" onTap={() => navigation.push(() => <CabrovaMyAddress />)} />
      </div>
      <ul class="px-(--side) pt-10 pb-20">
        <Detail icon="pro.address.svg">14 Jasmine Lane, Old Town, near the River Walk</Detail>
      </ul>
      <BigButton class="stays mt-auto" onTap={() => navigation.replace(() => <HomePage />)}>
        SAVE PROFILE
      </BigButton>
    </Page>
  )
}

const ImageAndText = () => (
  <div class="flex items-center gap-24 px-[calc(var(--side)+2vw)]">
    <div class="relative">
      <Picture name="rider" alt="Rowan Teller" class="size-78 rounded-10 elevation-4" />
      <span class="absolute -end-14 -bottom-12 flex size-36 items-center justify-center rounded-full bg-white elevation-3">
        <img src="assets/images/fullApps/cabrova/pro.edit_image.svg" alt="" class="size-20" />
      </span>
    </div>
    <div class="min-w-0">
      <h1 class="truncate text-18 font-bold">ROWAN TELLER</h1>
      <p class="truncate text-12 text-[#818181]">rowan@example.com</p>
    </div>
  </div>
)

const Detail = ({ icon, children }: { icon: string; children: ComponentChildren }) => (
  <li class="flex min-h-28 items-center gap-14 text-15 font-medium">
    <img src={`assets/images/fullApps/cabrova/${icon}`} alt="" class="size-20 shrink-0 opacity-80" />
    {children}
  </li>
)

const Arrow = ({ label, onTap }: { label: string; onTap: () => void }) => (
  <button
    type="button"
    aria-label={label}
    class="ink -me-14 -my-10 flex size-48 shrink-0 items-center justify-center rounded-full"
    onClick={onTap}
  >
    <img src="assets/images/fullApps/cabrova/pro.right_arrow.svg" alt="" class="size-18 rtl:-scale-x-100" />
  </button>
)
