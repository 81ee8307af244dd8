/** The icon and the texts that the history shows for each kind of call. */
export const callKinds = {
  voice: { icon: 'call_02.svg', title: 'Voice Call', label: 'Voice call -' },
  video: { icon: 'video_call.svg', title: 'Video Call', label: 'Video call -' },
} as const

export type CallType = keyof typeof callKinds
