import { appendFileSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Step } from './playground';

/** What was played, then steps and faults, a line of JSON each. */
export class MonkeyLog {
  /** Each kind of fault once, however often it came. */
  readonly faults: string[] = [];
  private readonly known = new Set<string>();
  private steps = 0;
  /** Where the monkey is. */
  address = '';

  constructor(
    readonly file: string,
    game: object,
  ) {
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, '');
    this.write(game);
  }

  step(step: Step, address: string): void {
    this.steps++;
    this.address = address;
    this.write({ step: this.steps, at: address, ...step });
  }

  readonly fault = (kind: string, about: string, more: object = {}): void => {
    const name = `${kind}: ${about}`.replace(/\d+/g, '#').slice(0, 300);
    if (this.known.has(name)) return;
    this.known.add(name);
    this.write({ fault: kind, about, ...more });
    this.faults.push(`${kind} at step ${this.steps}, ${this.address}: ${about}`);
  };

  remove(): void {
    rmSync(this.file);
  }

  private write(line: object): void {
    appendFileSync(this.file, `${JSON.stringify(line)}\n`);
  }
}

/** A game that was played, with the steps to do again; lines may have been taken out of its log. */
export function readLog<Game>(file: string): { game: Game; plan: Step[] } {
  const [game, ...lines] = readFileSync(file, 'utf8')
    .split('\n')
    .filter(Boolean)
    .map((line) => JSON.parse(line));
  return { game, plan: lines.filter((line) => line.do) };
}
