/** Stands in the tab layout; the task screens bring its dialog. */
export function CompletionPromptHost() {
  return null;
}
