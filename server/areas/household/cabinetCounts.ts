import type { CabinetItemInput } from '../../../src/domain/household/cabinetItem';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import type { StoredRecord } from '../../core/simpleRecords';
import type { CabinetItemFields } from './cabinetDesk';

type Changes = Partial<CabinetItemFields> & { clientUpdatedAt?: number };

/** Remembers when the units of a supply were counted, and when some were taken, by the devices' clocks. */
export function cabinetCounts(db: Service['db']) {
  const note = db.prepare('INSERT OR IGNORE INTO cabinet_counts VALUES (?, ?, ?)');
  const wasCountedAfter = db
    .prepare<[number, number], number>(
      'SELECT EXISTS (SELECT * FROM cabinet_counts WHERE item_id = ? AND at > ? AND taken_id IS NULL)',
    )
    .pluck();

  return {
    /** What two devices have taken is gone both, though each knows only what it has left itself. */
    unitsLeft(
      { id, fields, changedAt }: StoredRecord<CabinetItemFields>,
      { taken, ...changes }: Changes & Pick<CabinetItemInput, 'taken'>,
    ): Changes {
      const { quantity, status, clientUpdatedAt, ...others } = changes;
      if (quantity === undefined) return changes;
      if (!taken) {
        note.run(id, null, clientUpdatedAt ?? clock.now());
        return changes;
      }
      // The assistant knows what is there.
      if (clientUpdatedAt === undefined) return changes;
      const isNew = note.run(id, taken.id, clientUpdatedAt).changes > 0;
      if (!isNew || wasCountedAfter.get(id, clientUpdatedAt)) return { ...others, clientUpdatedAt };
      const left = Math.max(0, fields.quantity + quantity - taken.of);
      return {
        ...others,
        quantity: left,
        status: left === 0 ? 'empty' : fields.status,
        // However late it comes, it counts.
        clientUpdatedAt: Math.max(clientUpdatedAt, changedAt),
      };
    },
  };
}
