import { useDeferredValue } from 'react';
import { lazyScreen } from '@/components/shell/lazyScreen';
import { useCompletionPromptStore } from '@/store/tasks/completionPrompt';

const CompletionNoteDialog = lazyScreen(
  async () => (await import('./CompletionNoteDialog')).CompletionNoteDialog,
  // Without it nothing is missing but an offer.
  { LoadFailed: () => null },
);

/** Offers to jot down a note when something was finished. */
export function CompletionPromptHost() {
  // What was finished says so first.
  const target = useDeferredValue(useCompletionPromptStore((state) => state.target));
  return target ? <CompletionNoteDialog key={target.subject} target={target} /> : null;
}
