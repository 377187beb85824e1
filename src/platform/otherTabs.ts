/** Calls the listener when another tab of the browser changes that secret; a phone has no tabs. */
export function onSecretChangedElsewhere(_key: string, _listener: () => void): () => void {
  return () => {};
}
