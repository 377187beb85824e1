import { withoutUnits } from '../../../src/domain/household/cabinetItem';
import type { Random } from '../random';

export type CabinetApp = typeof import('./app');

/** A supply that was put into the cabinet; both devices take units of it. */
export interface Supply {
  name: string;
  drawer: string | null;
  /** Its creation was stored, and nothing may lose it from then on. */
  counts: boolean;
  changes: StockChange[];
}

/** Somebody has counted so many units, or taken one. */
interface StockChange {
  /** By the clock of the device, which may be wrong. */
  at: number;
  counted?: number;
  /** Not if a crash came before it was stored: then it may be lost. */
  isSure: boolean;
}

/**
 * How many units may be left: what was counted last, without those taken since. Of two changes of one moment, which a clock
 * that is ahead brings about, either may be the later one.
 */
export function mayBeLeft({ changes }: Supply): Set<number> {
  const counts = changes.filter(({ counted }) => counted !== undefined);
  const lastSure = Math.max(...counts.filter(({ isSure }) => isSure).map(({ at }) => at));
  const left = new Set<number>();
  for (const { at, counted = 0 } of counts.filter((count) => count.at >= lastSure)) {
    const taken = changes.filter((change) => change.counted === undefined && change.at >= at);
    const least = taken.filter((change) => change.isSure && change.at > at).length;
    for (let units = least; units <= taken.length; units++) left.add(Math.max(0, counted - units));
  }
  return left;
}

/** Both devices make drawers of these names, also at the same time. */
const DRAWERS = ['Bath', 'Sink', 'Desk', 'Garage'];

/** Keeps the cabinet as people do, and notes what should be in it. */
export class CabinetKeeper {
  readonly supplies: Supply[] = [];
  private readonly unwritten = new Map<string, () => void>();
  /** Forms are left once the drawer is there, so nothing is put into one before. */
  private readonly making = new Set<string>();

  constructor(
    private readonly random: Random,
    private readonly note: (text: string) => void,
  ) {}

  noteStored = (key: string, value: unknown): void => {
    if (key !== 'pending_requests_queue') return;
    for (const [id, count] of this.unwritten) {
      if (!String(value).includes(id)) continue;
      count();
      this.unwritten.delete(id);
    }
  };

  act(device: string, app: CabinetApp): void {
    const { random } = this;
    const kind = random.weighted({ drawer: 10, put: 20, take: 40, count: 10 });
    const name = random.pick(DRAWERS) ?? '';
    const isThere = app.categories().some((category) => category.name === name);
    if (kind === 'drawer' && !isThere) {
      this.makeDrawer(device, app, name);
      return;
    }
    const item = random.pick(app.items().filter(({ status }) => status === 'active'));
    if ((kind !== 'take' && kind !== 'count') || !item) {
      this.put(device, app);
      return;
    }
    const supply = this.supplies.find(({ name }) => name === item.name) as Supply;
    const counted = kind === 'count' ? 3 + random.below(6) : undefined;
    this.note(`${device}: ${counted ? `counts ${counted}` : 'takes one'} of ${item.quantity} ${item.name}`);
    const changes = counted
      ? { quantity: counted, status: 'active' as const }
      : withoutUnits(item, Date.now());
    void app.cabinetItems.update(item.id, changes).catch(() => undefined);
    const change: StockChange = { at: timeOfLast(app), counted, isSure: false };
    supply.changes.push(change);
    this.await(app, () => {
      change.isSure = true;
    });
  }

  private makeDrawer(device: string, app: CabinetApp, name: string): void {
    const key = `${device} ${name}`;
    this.making.add(key);
    this.note(`${device}: makes the drawer ${name}`);
    void app.cabinetCategories
      .create({ name, type: 'other', icon: null, color: null })
      .catch((error) => this.note(`${device}: drawer refused: ${error.message}`))
      .finally(() => this.making.delete(key));
  }

  private put(device: string, app: CabinetApp): void {
    const { random } = this;
    const category = random.pick(
      app.categories().filter(({ name }) => !this.making.has(`${device} ${name}`)),
    );
    const name = `#${this.supplies.length}`;
    const quantity = 3 + random.below(6);
    const supply = {
      name,
      drawer: category?.name ?? null,
      counts: false,
      changes: [] as StockChange[],
    };
    this.supplies.push(supply);
    this.note(`${device}: puts ${quantity} ${name} into ${supply.drawer} (${category?.id})`);
    void app.cabinetItems
      .create({
        ...{ name, quantity, categoryId: category?.id ?? null, icon: '📦', brand: null, unit: 'piece' },
        ...{ tags: [], expiryDate: null, purchaseDate: null, consumptionDays: null, imageUrl: null },
        ...{ consumptionStartDate: null, status: 'active', notes: null },
      })
      .catch((error) => this.note(`${device}: ${name} refused: ${error.message}`));
    supply.changes.push({ at: timeOfLast(app), counted: quantity, isSure: true });
    this.await(app, () => {
      supply.counts = true;
    });
  }

  /** What was just done stands last in the queue. */
  private await(app: CabinetApp, count: () => void): void {
    const { id } = app.queue().at(-1) ?? {};
    if (id) this.unwritten.set(id, count);
  }
}

const timeOfLast = (app: CabinetApp) => Date.parse(`${app.queue().at(-1)?.payload.clientUpdatedAt}`);
