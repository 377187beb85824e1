/** Texts of records that were stored before; they go with their records. */
const texts = new WeakMap<object, string>();

/**
 * The text that `JSON.stringify` makes of a store's state, at the cost of what has changed since the last time: an
 * entry of a list is turned into text once, as stores replace their entries and never change them in place.
 */
export function stateText(state: unknown): string | undefined {
  if (Array.isArray(state)) {
    // Engines append in no time what joining a list would copy.
    let text = '';
    for (const record of state) text += text ? `,${recordText(record)}` : recordText(record);
    return `[${text}]`;
  }
  if (!isPlain(state)) return JSON.stringify(state);
  let text = '';
  for (const [name, value] of Object.entries(state)) {
    const entry = stateText(value);
    if (entry !== undefined) text += `${text && ','}${JSON.stringify(name)}:${entry}`;
  }
  return `{${text}}`;
}

/** Turns at most that many new entries of the state's lists into text; returns how many of them are left to make. */
export function prepareTexts(state: unknown, most: number): number {
  if (!Array.isArray(state)) {
    return isPlain(state)
      ? Object.values(state).reduce<number>((left, value) => prepareTexts(value, left), most)
      : most;
  }
  let left = most;
  for (const record of state) {
    if (left === 0) break;
    if (typeof record !== 'object' || record === null || texts.has(record)) continue;
    recordText(record);
    left--;
  }
  return left;
}

function recordText(record: unknown): string {
  if (typeof record !== 'object' || record === null) return JSON.stringify(record) ?? 'null';
  let text = texts.get(record);
  if (text === undefined) {
    text = JSON.stringify(record);
    texts.set(record, text);
  }
  return text;
}

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !('toJSON' in value);
