import { say } from './say';

/** The number comes first, then what it is of: "37 · Completed Tasks (this week)". */
export const figureText = (figure: string | number, name: string, when = ''): string =>
  say('{figure} · {name}', { figure, name: name + (when && ` (${when})`) });
