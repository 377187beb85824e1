import { SUBJECTS } from './subjectWords';

/** By its beginning: a turn may bring twenty very long ones, and everybody waits until they are stored. */
export const categoryOf = (text: string): string =>
  SUBJECTS.find(([, words]) => words.test(text.slice(0, 2000)))?.[0] ?? 'chat';
