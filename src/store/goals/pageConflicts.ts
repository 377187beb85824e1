import type { PagePatch } from '@/domain/goals/page';
import { userStore } from '@/store/userStore';

interface PageConflicts {
  /** The user's changes that the service has refused because the page was another one by then, by its id. */
  patches: Record<number, PagePatch>;
}

export const usePageConflicts = userStore<PageConflicts>(() => ({ patches: {} }), {
  name: 'page-conflicts',
  fields: ['patches'],
});

/** Null when the user has decided. */
export function setPageConflict(pageId: number, patch: PagePatch | null): void {
  usePageConflicts.setState(({ patches: { [pageId]: _, ...others } }) => ({
    patches: patch ? { ...others, [pageId]: patch } : others,
  }));
}
