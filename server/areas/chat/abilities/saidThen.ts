import type { Ability, Answer, Said } from '../assistantTypes';

/** What was answered on the way counts as said, and so do the `words` for it: "add milk and move it to friday". */
export function saidAfter(answers: Answer[], said: Said, ...words: string[]): Said {
  const heard = words.map((text) => ({ id: said.messageId, isUser: true, text, metadata: {} }));
  const told = answers.map(({ text, metadata = {} }) => ({ id: '', isUser: false, text, metadata }));
  return { ...said, before: [...told.reverse(), ...heard, ...said.before] };
}

/** "Make it a habit" is said of what was named just before. */
export function ofLast(said: Said, hear: Ability): Answer | null {
  const last = said.before.find(({ isUser }) => isUser);
  return last ? hear({ ...said, text: last.text, written: last.text, before: [] }) : null;
}
