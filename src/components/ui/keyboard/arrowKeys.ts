/** Only browsers move focus by keys of their own. */
export function arrowKeys(_columns?: number): object {
  return {};
}
