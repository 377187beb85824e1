import { cutText } from '../../../src/domain/chat/cutText';

const LONGEST = 40;

/** A title for a conversation, from its first words; nothing when they say nothing, as pictures do. */
export function titleFrom(texts: string[]): string | undefined {
  const line = texts
    .flatMap((text) => text.split('\n'))
    .map((text) => text.replace(/^[#>*\s-]+/, '').trim())
    .find((text) => /[\p{L}\p{N}]/u.test(text));
  if (!line) return undefined;
  const cut = cutText(line, LONGEST);
  if (cut === line) return line.replace(/[\s.!?。！？,，]+$/u, '');
  return `${cut.replace(/\s+\S*$/, '').replace(/[\s,;:，、。-]+$/u, '')}…`;
}
