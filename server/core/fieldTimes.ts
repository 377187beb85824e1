/** A record whose fields several devices change, each in its own time. */
interface TimedRecord {
  /** The newest change that a person made, by their device's clock. */
  changedAt: number;
  /** When its fields were changed, as `newerChanges` notes it. */
  fieldTimes: string | null;
}

/** JSON of it stands in a record's `fieldTimes`. */
interface FieldTimes {
  /** The record's `changedAt` when this was noted: whatever changed it since, such as the end of a series, meant all of it. */
  notedAt: number;
  /** Of all fields that aren't named. */
  others: number;
  fields: Record<string, number | undefined>;
}

/**
 * What of a change is newer than what the record holds, with the new times: a tick that was made offline counts, though
 * another device has corrected the title since. Null when nothing is.
 */
export function newerChanges<Changes extends object>(
  record: TimedRecord,
  asked: Changes,
  changedAt: number,
): { changes: Partial<Changes>; fieldTimes: string } | null {
  const entries = Object.entries(asked).filter(
    ([name, value]) => value !== undefined && changedAt >= changeTimeOf(record, name),
  );
  if (changedAt < record.changedAt && entries.length === 0) return null;
  const changes = Object.fromEntries(entries) as Partial<Changes>;
  return { changes, fieldTimes: timesAfter(record, Object.keys(changes), changedAt) };
}

/** The record's `fieldTimes` once these fields have been changed. */
export function timesAfter(record: TimedRecord, names: readonly string[], changedAt: number): string {
  const { others, fields } = timesOf(record);
  const times: FieldTimes = {
    notedAt: Math.max(changedAt, record.changedAt),
    others,
    fields: { ...fields, ...Object.fromEntries(names.map((name) => [name, changedAt])) },
  };
  return JSON.stringify(times);
}

/** When a field was changed last. */
export function changeTimeOf(record: TimedRecord, name: string): number {
  const { others, fields } = timesOf(record);
  return fields[name] ?? others;
}

function timesOf({ fieldTimes, changedAt }: TimedRecord): Pick<FieldTimes, 'others' | 'fields'> {
  const noted: FieldTimes | null = fieldTimes && JSON.parse(fieldTimes);
  return noted?.notedAt === changedAt ? noted : { others: changedAt, fields: {} };
}
