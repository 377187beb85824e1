/** On the phone a screen reader goes by what it sees. */
export function useReadingOrder(): object {
  return NONE;
}

const NONE = {};
