import type { Navigation, Target } from '@/toolkit/pages/navigation'

/**
 * Opens a page and removes all others, even the catalogue: no page has an empty name, so `replaceAbove` keeps none. Going
 * back from the new page opens the catalogue anew.
 */
export const openAlone = (navigation: Navigation, page: Target) => navigation.replaceAbove('', page)
