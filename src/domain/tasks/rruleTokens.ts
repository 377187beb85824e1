/** The parts of a repeat rule by their upper-case names; values stay as they are written. */
export type RruleTokens = Partial<Record<string, string>>;

/** Takes any text: what is no `NAME=value` is left out. */
export function parseRruleTokens(rule: string): RruleTokens {
  const tokens: RruleTokens = {};
  for (const part of rule.replace(/^\s*RRULE:/i, '').split(';')) {
    const [, name, value] = /^\s*([\w-]+)\s*=\s*(.*?)\s*$/.exec(part) ?? [];
    if (name) tokens[name.toUpperCase()] = value;
  }
  return tokens;
}

export function hasUnsupportedTokens(tokens: RruleTokens, allowedNames: readonly string[]): boolean {
  return Object.keys(tokens).some((name) => !allowedNames.includes(name));
}

/** The items of a value such as "MO,WE". */
export function splitTokenList(value?: string | null): string[] {
  return value ? value.split(',').map((item) => item.trim()) : [];
}

export const readWholeNumber = (value: string | undefined): number | null => {
  const number = Number.parseInt(value ?? '', 10);
  return Number.isNaN(number) ? null : number;
};

/** The day that an UNTIL names, as a Date takes it: the year, the month from 0, and the day. */
export function readUntil(text = ''): [year: number, month: number, day: number] | null {
  const [, year, month, day] = /^\s*(\d{4})(\d\d)(\d\d)/.exec(text) ?? [];
  return year ? [Number(year), Number(month) - 1, Number(day)] : null;
}
