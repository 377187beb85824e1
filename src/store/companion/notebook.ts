import type { Notebook } from '@/domain/companion/knowledge';
import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';

interface NotebookState {
  notebookCache: { notebook: Notebook; cachedAt: number } | null;
}

/** The assistant's notebook as this device has read it last. */
export const useNotebookStore = userStore<NotebookState>(() => ({ notebookCache: null }), {
  name: 'notebook-storage',
  fields: ['notebookCache'],
});

export function saveNotebook(notebook: Notebook): void {
  useNotebookStore.setState({ notebookCache: { notebook, cachedAt: clock.now() } });
}
