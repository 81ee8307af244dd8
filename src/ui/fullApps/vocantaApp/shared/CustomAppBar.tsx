import type { ComponentChild, ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import type { Job } from './jobs'
import { RoundPicture } from './RoundPicture'

interface ApplicationPageProps {
  appBar: ComponentChild
  class: string
  children: ComponentChildren
}

/** A page of the job application. Its content is below the app bar or, on a phone in landscape, beside it. */
export function ApplicationPage({ appBar, class: className, children }: ApplicationPageProps) {
  return (
    <main class={`scroll-y size-full border-x-0 sideways:flex sideways:pb-0 ${className}`}>
      <div class="contents sideways:block sideways:w-[45%] sideways:shrink-0">{appBar}</div>
      <div class="scroll-y safe-sides contents border-s-0 sideways:block sideways:min-w-0 sideways:grow">
        {children}
      </div>
    </main>
  )
}

/** An app bar with the page's title and, below it, the job that the user applies for. */
export function CustomAppBar({ text, job }: { text: string; job: Job }) {
  return (
    <header class="safe-sides relative flex border-e-0 h-[25dvh] min-h-175 w-full flex-col bg-on-primary px-column-20 pt-[max(45px,var(--top-inset)+17px)] sideways:h-dvh">
      <div class="relative h-24 shrink-0">
        <BackButton class="absolute -start-12 -top-12" />
        <h1 class="text-center text-18/24 font-bold">{text}</h1>
      </div>
      <div class="flex grow items-center gap-10 pe-10">
        <RoundPicture name={job.companyLogo} class="size-60" />
        <div class="space-y-5">
          <p class="text-16 font-bold">{job.title}</p>
          <p class="text-14 text-secondary/60">{job.companyName}</p>
        </div>
        <div class="ms-auto shrink-0 space-y-5">
          <p class="text-16 font-bold">${job.salary}</p>
          <p class="text-14 text-secondary/60">{job.location}</p>
        </div>
      </div>
    </header>
  )
}
