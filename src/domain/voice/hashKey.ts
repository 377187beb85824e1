/** A short name for a text, the same at each run: 16 hexadecimal digits. */
export function hashKey(text: string): string {
  let first = 0x811c9dc5;
  let second = 0x01000193 ^ text.length;
  for (let at = 0; at < text.length; at++) {
    const unit = text.charCodeAt(at);
    first = Math.imul(first ^ unit, 0x01000193);
    second = Math.imul(second ^ unit, 0x5bd1e995);
  }
  return hex(first) + hex(second);
}

const hex = (number: number) => (number >>> 0).toString(16).padStart(8, '0');
