import type { Navigation, Target } from '@/toolkit/pages/navigation'

/**
 * Opens a page in place of all open pages, including the catalogue: `replaceAbove` replaces them all if none has the
 * given name, and no page is called `''`. Going back from the new page opens the catalogue again.
 */
export const openAlone = (navigation: Navigation, page: Target) => navigation.replaceAbove('', page)
