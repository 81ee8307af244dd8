import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import CheckIcon from '~icons/ic/baseline-check'
import UploadIcon from '~icons/ic/outline-cloud-upload'
import { ApplicationPage, CustomAppBar } from '../shared/CustomAppBar'
import { ShowUp } from '../shared/entrances'
import type { Job } from '../shared/jobs'
import { MainButton } from '../shared/MainButton'
import { RoundPicture } from '../shared/RoundPicture'
import { ResumePortfolio } from './ResumePortfolio'
import { Successfully_Apply } from './Successfully_Apply'

interface Profile {
  name: string
  title: string
  image: string
}

const profiles: readonly Profile[] = [
  { name: 'Noor Castellan', title: 'UX Designer', image: 'girl.jpg' },
  { name: 'Finn Aldery', title: 'Product Designer', image: 'boy1.jpg' },
  { name: 'Samira Oduya', title: 'UI Designer', image: 'girl2.jpg' },
]

/** The application form. What the user enters isn't used. */
export function Detail_content({ job }: { job: Job }) {
  const navigation = useNavigation()
  /** Index of both the selected profile and the selected resume: selecting one also selects the other. */
  const selectedIndex = useSignal(0)
  return (
    <ApplicationPage
      appBar={
        <ShowUp delay={400}>
          <CustomAppBar text="Apply" job={job} />
        </ShowUp>
      }
      class="pb-[calc(var(--bottom-inset)+20px)]"
    >
      <Title delay={500}>Select a profile</Title>
      <ShowUp delay={600} class="scroll-x flex gap-12 px-column-12">
        {profiles.map((profile, index) => (
          <ProfileCard key={profile.name} {...profile} index={index} selectedIndex={selectedIndex} />
        ))}
      </ShowUp>
      <Title delay={700}>Select a resume</Title>
      <ShowUp delay={800} class="scroll-x flex gap-12 px-column-12">
        {profiles.map((profile, index) => (
          <ResumeCard key={profile.name} {...profile} index={index} selectedIndex={selectedIndex} />
        ))}
      </ShowUp>
      <Title delay={900}>Cover Later(Optional)</Title> {/* sic */}
      <ShowUp delay={1000}>
        <CoverLetter />
      </ShowUp>
      <ShowUp
        delay={1100}
        class="px-column-40 pt-30 sideways:sticky sideways:bottom-0 sideways:bg-background sideways:py-12"
      >
        <MainButton onTap={() => navigation.push(() => <Successfully_Apply job={job} />)}>
          Apply Now
        </MainButton>
      </ShowUp>
    </ApplicationPage>
  )
}

const Title = ({ delay, children }: { delay: number; children: string }) => (
  <ShowUp delay={delay}>
    <h2 class="px-column-12 py-20 text-14 font-bold">{children}</h2>
  </ShowUp>
)

interface CardProps extends Profile {
  index: number
  selectedIndex: Signal<number>
}

const Card = ({
  index,
  selectedIndex,
  class: className,
  children,
}: Pick<CardProps, 'index' | 'selectedIndex'> & { class: string; children: ComponentChildren }) => (
  <button
    type="button"
    aria-pressed={index === selectedIndex.value}
    class={`ink group flex w-[calc(var(--phone)*0.4)] shrink-0 bg-on-primary min-[600px]:w-0 min-[600px]:grow ${className}`}
    onClick={() => {
      selectedIndex.value = index
    }}
  >
    {children}
  </button>
)

const ChoiceMark = ({ class: className }: { class: string }) => (
  <span
    class={`flex size-20 shrink-0 items-center justify-center rounded-full border border-secondary text-16 transition-colors group-aria-pressed:border-(--choice) group-aria-pressed:bg-(--choice) ${className}`}
  >
    <CheckIcon class="scale-0 transition-transform group-aria-pressed:scale-100" />
  </span>
)

const ProfileCard = ({ name, title, image, ...card }: CardProps) => (
  <Card {...card} class="h-150 flex-col items-center rounded-20 pt-20 text-center">
    <ChoiceMark class="absolute end-12 top-12" />
    <RoundPicture name={image} class="size-60" />
    <span class="mt-10 text-14 font-bold">{name}</span>
    <span class="mt-5 flex items-center gap-5 text-10 text-secondary/60">
      {title}
      <span class="size-5 rounded-full bg-(--choice)" />
    </span>
  </Card>
)

const ResumeCard = ({ name, title, ...card }: CardProps) => (
  <Card {...card} class="h-60 items-center rounded-12">
    <ChoiceMark class="m-10" />
    <span class="ps-5">
      <span class="inline-block rounded-3 bg-[#7c4dff] p-3 text-8 font-bold">{title}</span>
      <span class="mt-5 block text-10 text-secondary/60">{name}</span>
    </span>
  </Card>
)

function CoverLetter() {
  const navigation = useNavigation()
  return (
    <div class="flex h-[max(12dvh,96px)] gap-[4%] px-column-10">
      <div class="scroll-y grow rounded-10 bg-on-primary">
        <Field
          hint="Write a cover letter..."
          lines={4}
          class="flex p-10"
          inputClass="text-16 placeholder:text-secondary/40"
        />
      </div>
      <button
        type="button"
        class="ink flex w-[calc(var(--phone)*0.2)] shrink-0 flex-col items-center justify-center rounded-10 bg-on-primary text-center text-12 text-primary"
        onClick={() => navigation.push(() => <ResumePortfolio />)}
      >
        <UploadIcon class="text-24" />
        Upload
        <br />
        PDF
      </button>
    </div>
  )
}
