import { NotReadyError } from '@/sync/networkErrors';
import type { WriteHandler } from '@/sync/writeHandlers';

interface PageUpdate {
  pageId: number;
  patch: Record<string, unknown>;
  /** The version that the first attempt was based on: a repeat names it again. */
  expectedVersion?: number;
}

/** Not built yet: what is queued waits for it. */
export const pageUpdateWrite: WriteHandler<PageUpdate> = { send: wait };

export const pageDeleteWrite: WriteHandler<{ pageId: number }> = { send: wait };

async function wait() {
  throw new NotReadyError('Changes of pages are not sent yet');
}
