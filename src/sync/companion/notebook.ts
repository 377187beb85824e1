import { generateNotebook, getNotebook } from '@/services/companion/notebookService';
import { saveNotebook, useNotebookStore } from '@/store/companion/notebook';
import { usersWork } from '@/sync/usersWork';

/** Brings the newest notebook; one that was written here meanwhile is newer. */
export async function loadNotebook(): Promise<void> {
  const isStillThere = usersWork();
  const held = useNotebookStore.getState().notebookCache;
  const notebook = await getNotebook();
  const isNews = useNotebookStore.getState().notebookCache === held;
  if (notebook && isNews && isStillThere()) saveNotebook(notebook);
}

/** Has the notebook written, or with `force` written anew. */
export async function writeNotebook(force: boolean): Promise<void> {
  const isStillThere = usersWork();
  const notebook = await generateNotebook(force);
  if (isStillThere()) saveNotebook(notebook);
}
