import { anyOf } from './understanding/words';

/** By its beginning: a turn may bring twenty very long ones, and everybody waits until they are stored. */
export const categoryOf = (text: string): string =>
  SUBJECTS.find(([, words]) => words.test(text.slice(0, 2000)))?.[0] ?? 'chat';

/** The subjects by which the history can be looked through; a message belongs to the first that it touches. */
const SUBJECTS = (['finance', 'learning', 'work', 'wellness', 'social', 'idea', 'life'] as const).map(
  (subject) => [subject, anyOf(`${subject}Subject`)] as const,
);
