const HOUR_MS = 3_600_000;

const LATER =
  /(?:(?:by|um|de|di) )?(?<number>\d+|an?|eine?|une?|una?|half an|eine halbe|une demi|media|mezz'?)[ '-]?(?<unit>hours?|h|minutes?|mins?|days?|stunden?|minuten|tage?|heures?|jours?|horas?|minutos?|días?|or[ae]|minuti|giorn[oi]) (?:later|später|plus tard|más tarde|dopo|più tardi)/i;

export interface SpokenShift {
  ms: number;
  rest: string;
}

/** "An hour later" is no time of its own, but so much more than the one that a task has. */
export function readShift(text: string): SpokenShift | null {
  const found = LATER.exec(text);
  const { number = '', unit = '' } = found?.groups ?? {};
  if (!found) return null;
  const count = Number(number) || (/half|halb|demi|media|mezz/i.test(number) ? 0.5 : 1);
  const length = /^m/i.test(unit) ? HOUR_MS / 60 : /^[dtjg]/i.test(unit) ? 24 * HOUR_MS : HOUR_MS;
  return { ms: count * length, rest: text.replace(found[0], ' ').replace(/\s+/g, ' ').trim() };
}
