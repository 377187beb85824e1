import type { CabinetItem, CabinetItemInput } from '../../../src/domain/household/cabinetItem';
import type { Service } from '../../core/area';
import type { StoredRecord } from '../../core/simpleRecords';

type Counted = Pick<CabinetItem, 'quantity' | 'status'>;

interface Change extends Pick<CabinetItemInput, 'quantity' | 'taken'> {
  status?: Counted['status'];
  /** When it was made, by the clock of its device. */
  at: number;
}

/**
 * Remembers when the units of a supply were counted, and when how many were taken: as many are left as the last count
 * found, without those taken since, in whatever order the devices tell of it.
 */
export function cabinetCounts(db: Service['db']) {
  const note = db.prepare(
    'INSERT OR IGNORE INTO cabinet_counts (item_id, taken_id, at, units) VALUES (?, ?, ?, ?)',
  );
  const wasCountedAfter = db
    .prepare<[number, number], number>(
      'SELECT EXISTS (SELECT * FROM cabinet_counts WHERE item_id = ? AND at > ? AND taken_id IS NULL)',
    )
    .pluck();
  const takenAfter = db
    .prepare<[number, number], number>(
      'SELECT total(units) FROM cabinet_counts WHERE item_id = ? AND at > ? AND taken_id IS NOT NULL',
    )
    .pluck();

  /** Null when the change makes no difference: it came before, or somebody has counted since. */
  return ({ id, fields }: StoredRecord<Counted>, { quantity, taken, status, at }: Change): Counted | null => {
    const units = taken ? taken.of - quantity : 0;
    const isNew = note.run(id, taken?.id ?? null, at, units).changes > 0;
    if (!isNew || wasCountedAfter.get(id, at)) return null;
    const left = Math.max(0, taken ? fields.quantity - units : quantity - (takenAfter.get(id, at) ?? 0));
    if (left === 0) return { quantity: left, status: 'empty' };
    // Who took the last one didn't know of the others.
    const known = [status, fields.status].find((one) => one && one !== 'empty');
    return { quantity: left, status: known ?? 'active' };
  };
}
