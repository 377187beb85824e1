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

export function printFigures(figures: readonly Figure[]): void {
  const rows = figures.map(({ what, value, unit, target, parts }) => [
    what,
    `${round(value)} ${unit}`,
    target === undefined ? '' : `≤ ${target}`,
    target === undefined ? '' : value <= target ? 'met' : 'MISSED',
    parts,
  ]);
  const table = [['figure', 'measured', 'target', '', 'made of'], ...rows];
  const widths = [0, 1, 2, 3].map((column) => Math.max(...table.map((row) => row[column]?.length ?? 0)));
  for (const row of table)
    console.log(row.map((cell, column) => cell.padEnd(widths[column] ?? 0)).join('  '));
}

export const round = (value: number) => Number(value.toFixed(value < 10 ? 2 : 0));
