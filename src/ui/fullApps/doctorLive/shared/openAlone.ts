import type { Navigation, Target } from '@/toolkit/pages/navigation'

/** Opens a page and removes all others, the catalogue too: none of them has an empty name. Back starts a fresh one. */
export const openAlone = (navigation: Navigation, page: Target) => navigation.pushAbove('', page)
