import { generateNotebook, getNotebook } from '@/services/companion/notebookService';
import { saveNotebook } from '@/store/companion/notebook';

/** Counts those that were written here, which are newer than an answer that was asked for before. */
let written = 0;

/** Brings the newest notebook. */
export async function loadNotebook(): Promise<void> {
  const askedAt = written;
  const notebook = await getNotebook();
  if (notebook && askedAt === written) saveNotebook(notebook);
}

/** Has the notebook written, or with `force` written anew. */
export async function writeNotebook(force: boolean): Promise<void> {
  const notebook = await generateNotebook(force);
  written += 1;
  saveNotebook(notebook);
}
