import { SUBJECTS } from './subjectWords';

/** By its beginning: a turn may bring twenty very long ones, and everybody waits until they are stored. */
export const categoryOf = (text: string): string => {
  const beginning = text.slice(0, 2000);
  return SUBJECTS.find(([, words]) => words.test(beginning))?.[0] ?? 'chat';
};
