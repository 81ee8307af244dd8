import type { Navigation, Target } from '@/toolkit/pages/navigation'

/**
 * Opens a page in place of all others, even the catalogue: no page has an empty name, so `replaceAbove` replaces them
 * all. Going back from the new page opens the catalogue again.
 */
export const openAlone = (navigation: Navigation, page: Target) => navigation.replaceAbove('', page)
