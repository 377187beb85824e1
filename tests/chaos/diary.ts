import type { Device } from './device';

/** What the user did, and whether it counts: from the moment its queue write has finished. */
export interface Deed {
  device: string;
  kind: 'add' | 'edit' | 'delete' | 'order';
  /** Stays the same in all titles of a task: "#7 again" is thing 7. */
  thing: number;
  /** Of a step: the thing that it belongs to. */
  parent?: number;
  /** It makes or keeps the task one of a series, which the service changes too. */
  repeats: boolean;
  /** The task's client id, else its id. */
  key: string;
  /** What the service should hold of it from then on. */
  fields: object;
  /** Of a new order of steps: their client ids. */
  order?: string[];
  /** When it was done, by the device's clock. */
  at: number;
  counts: boolean;
}

const QUEUE = 'pending_requests_queue';

export class Diary {
  readonly deeds: Deed[] = [];
  private readonly unwritten = new Map<string, Deed>();
  private readonly lines: { thing?: number; text: string }[] = [];

  /** Follows what a device has finished writing. */
  watch({ disk }: Device): void {
    disk.onWritten = (key, value) => {
      if (key !== QUEUE) return;
      for (const [id, deed] of this.unwritten) {
        if (!String(value).includes(id)) continue;
        deed.counts = true;
        this.unwritten.delete(id);
      }
    };
  }

  /** `id` names it in the queue. */
  add(id: string, deed: Omit<Deed, 'counts'>): void {
    // A device that has lost sight of a task knows only its id.
    const first = this.isOfSeries(deed.thing)
      ? undefined
      : this.deeds.find(({ thing }) => thing === deed.thing);
    const noted = { ...deed, key: first?.key ?? deed.key, counts: false };
    this.deeds.push(noted);
    this.unwritten.set(id, noted);
  }

  /** The thing that a step belongs to. */
  parentOf = (thing: number): number | undefined => this.deeds.find((deed) => deed.thing === thing)?.parent;

  /** Whether the service changes the thing, too: it makes the occurrences of repeating tasks. */
  isOfSeries = (thing: number | undefined): boolean =>
    this.deeds.some((deed) => deed.thing === thing && (deed.repeats || this.isOfSeries(deed.parent)));

  log(text: string, thing?: number): void {
    this.lines.push({ text: `${new Date().toISOString().slice(11, 23)} ${text}`, thing });
  }

  /** What happened to some things, or everything. */
  tell(things?: ReadonlySet<number>): string[] {
    const told = this.lines.filter(({ thing }) => !things || (thing && things.has(thing)));
    return told.map(({ text }) => text);
  }
}
