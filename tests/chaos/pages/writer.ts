import type { Random } from '../random';

export type PageApp = typeof import('./app');

/** A point that somebody wrote on a page, by its id. */
interface Point {
  device: string;
  pageId: number;
  id: string;
  /** It was stored, and nothing may lose it from then on. */
  counts: boolean;
}

/** Writes on pages as people do, each time something that is found again. */
export class PageWriter {
  readonly points: Point[] = [];
  private readonly unwritten = new Map<string, Point>();

  constructor(
    private readonly random: Random,
    private readonly note: (text: string) => void,
  ) {}

  noteStored = (key: string, value: unknown): void => {
    if (key !== 'pending_requests_queue') return;
    for (const [id, point] of this.unwritten) {
      if (!String(value).includes(id)) continue;
      point.counts = true;
      this.unwritten.delete(id);
    }
  };

  act(device: string, app: PageApp): void {
    const told = Number(this.random.pick(Object.keys(app.conflicts())));
    if (told && this.random.chance(0.5)) {
      this.note(`${device}: keeps the own changes of page ${told}`);
      app.keepMine(told);
      return;
    }
    const page = this.random.pick(app.shown());
    if (!page) return;
    const id = `p${this.points.length}`;
    this.note(`${device}: writes ${id} on page ${page.id}, version ${page.version}`);
    app.savePageEdit(page.id, { tasks: [{ id, title: id }] });
    const point = { device, pageId: page.id, id, counts: false };
    this.points.push(point);
    this.unwritten.set(`"${id}"`, point);
  }

  /** What a device shows neither on the page nor among what waits or was refused, though it was written there. */
  missingOn(device: string, app: PageApp): string[] {
    return this.points
      .filter((point) => point.device === device && point.counts)
      .filter(({ pageId, id }) => {
        const page = app.shown().find((one) => one.id === pageId);
        return !app.unsaved(pageId).includes(id) && !page?.tasks?.some((task) => task.id === id);
      })
      .map(({ pageId, id }) => `${device} has lost ${id} of page ${pageId}`);
  }
}
