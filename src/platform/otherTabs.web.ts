import { SECRET_PREFIX } from './secureStore.web';

/** Calls the listener when another tab of the browser changes that secret. */
export function onSecretChangedElsewhere(key: string, listener: () => void): () => void {
  const hear = (event: StorageEvent) => {
    if (event.key === SECRET_PREFIX + key) listener();
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
