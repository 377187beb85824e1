import type { Answer, Said } from '../assistantTypes';

/**
 * Some words as if they were said in an earlier message, and no time had passed since. `asked` tells when that was, where the
 * message may be forgotten before a button is tapped.
 */
export function saidThen(
  { text, messageId, now: asked }: Pick<Said, 'text' | 'messageId'> & { now?: number },
  said: Said,
): Said {
  const start = said.before.findIndex(({ id }) => id === messageId);
  const { at = said.now, text: written = text } = said.before[start] ?? {};
  const now = asked ?? at;
  return { ...said, text, written, now, messageId, before: said.before.slice(start + 1) };
}

/** What was answered on the way counts as said, and so do the `words` for it: "add milk and move it to friday". */
export function saidAfter(answers: Answer[], said: Said, ...words: string[]): Said {
  const heard = words.map((text) => ({ id: said.messageId, isUser: true, text, metadata: {} }));
  const told = answers.map(({ text, metadata = {} }) => ({ id: '', isUser: false, text, metadata }));
  return { ...said, before: [...told.reverse(), ...heard, ...said.before] };
}
