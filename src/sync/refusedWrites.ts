import type { MessageKey } from '@/i18n';

interface Refusal {
  title: MessageKey;
  text: MessageKey;
}

const listeners = new Set<(refusal: Refusal) => void>();

const GIVEN_UP: Refusal = { title: 'errors.change_refused', text: 'errors.change_refused_desc' };

/** Calls the listener when the service has refused for good what no screen waits for, such as a change that waited itself. */
export function onWriteRefused(listener: (refusal: Refusal) => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** What the user had changed was deleted by another device. */
export const tellChangeGone = (): void =>
  tellWriteRefused({ title: 'errors.change_refused', text: 'errors.change_gone_desc' });

export function tellWriteRefused(refusal = GIVEN_UP): void {
  for (const listener of listeners) listener(refusal);
}
