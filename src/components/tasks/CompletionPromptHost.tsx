import { lazyScreen } from '@/components/shell/lazyScreen';
import { useCompletionPromptStore } from '@/store/completionPrompt';

const CompletionNoteDialog = lazyScreen(
  async () => (await import('./CompletionNoteDialog')).CompletionNoteDialog,
);

/** Stands in the tab layout and offers to jot down a note when something was finished. */
export function CompletionPromptHost() {
  const target = useCompletionPromptStore((state) => state.target);
  return target ? <CompletionNoteDialog key={target.subject} target={target} /> : null;
}
