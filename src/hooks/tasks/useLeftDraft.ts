import { useState } from 'react';
import { readFormDraft, useFormDrafts } from '@/store/shell/formDrafts';

/**
 * What somebody was writing when the app went away under them; null for nothing. What is written from now on is no
 * news to the screen that asks.
 */
export function useLeftDraft<Content>(key: string | undefined): Content | null {
  // In a browser the drafts come a moment later.
  const isReadBack = useFormDrafts((drafts) => drafts.hasHydrated);
  const read = () => ({ key, isReadBack, draft: key ? readFormDraft<Content>(key) : null });
  const [left, setLeft] = useState(read);
  if (left.key !== key || left.isReadBack !== isReadBack) setLeft(read());
  return left.draft;
}
