import { useDeferredValue } from 'react';
import { lazyScreen } from '@/components/shell/lazyScreen';
import { useAuthStore } from '@/store/account/auth';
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
  // It names what was finished, which is nobody else's business.
  const isSignedIn = useAuthStore(({ user }) => !!user);
  return target && isSignedIn ? <CompletionNoteDialog key={target.subject} target={target} /> : null;
}
