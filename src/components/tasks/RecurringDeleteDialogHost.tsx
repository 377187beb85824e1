/** Stands in the root layout; the task screens bring its dialog. */
export function RecurringDeleteDialogHost() {
  return null;
}
