import { availableParallelism, loadavg } from 'node:os';

export interface Figure {
  what: string;
  value: number;
  unit: string;
  /** The most that it should be; left out, the figure is only for information. */
  target?: number;
  /** What it is made of. */
  parts: string;
}

export function median(values: readonly number[]): number {
  const middle = [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
  if (middle === undefined) throw new Error('Nothing was measured');
  return middle;
}

const HEAD = ['figure', 'measured', 'target', '', 'made of'];
const WIDTHS = [70, 9, 7, 6];

/** Each measurement's figures as soon as they are there: the next ones take minutes. */
export function printFigures(figures: readonly Figure[]): void {
  const rows = figures.map((figure) => [
    figure.what,
    `${round(figure.value)} ${figure.unit}`,
    figure.target === undefined ? '' : `≤ ${figure.target}`,
    figure.target === undefined ? '' : isMet(figure) ? 'met' : 'MISSED',
    figure.parts,
  ]);
  if (!isHeaded) rows.unshift(HEAD);
  isHeaded = true;
  for (const row of rows) console.log(row.map((cell, column) => cell.padEnd(WIDTHS[column] ?? 0)).join('  '));
}

let isHeaded = false;

/** How many goals are met, which are not, and what could not be measured. */
export function printSummary(figures: readonly Figure[], failures: readonly unknown[]): void {
  const goals = figures.filter(({ target }) => target !== undefined);
  const missed = goals.filter((figure) => !isMet(figure));
  console.log(`\n${goals.length - missed.length} of ${goals.length} goals are met.`);
  for (const { what, value, unit, target } of missed) {
    console.log(`Missed: ${what}, ${round(value)} ${unit} of ${target}`);
  }
  for (const failure of failures) console.log(`NOT MEASURED: ${String(failure).split('\n')[0]}`);
  const [load = 0] = loadavg();
  if (load > availableParallelism() / 2) {
    console.log(
      `The machine was busy (load ${round(load)}): only what is read "on a phone" allows for that.`,
    );
  }
}

const isMet = ({ value, target }: Figure) => target === undefined || value <= target;

export const round = (value: number) => Number(value.toFixed(value < 10 ? 2 : 0));
