import type { Answer, Said } from '../assistantTypes';

/** What was answered on the way counts as said, and so do the `words` for it: "add milk and move it to friday". */
export function saidAfter(answers: Answer[], said: Said, ...words: string[]): Said {
  const heard = words.map((text) => ({ id: said.messageId, isUser: true, text, metadata: {} }));
  const told = answers.map(({ text, metadata = {} }) => ({ id: '', isUser: false, text, metadata }));
  return { ...said, before: [...told.reverse(), ...heard, ...said.before] };
}
