const DAY_MS = 86_400_000;
const QUARTER_HOUR_MS = 900_000;

/**
 * What the clocks of a zone show at an instant, as a date whose UTC fields carry it; throws for an unknown zone. The
 * platform's calendar is asked once per zone and day: asking costs more than all the rest of a task's handling.
 */
export function zoneClock(instant: number, timeZone: string): Date {
  return new Date(instant + offsetAt(zoneOf(timeZone), instant));
}

/**
 * The day that a zone's calendar shows at an instant, in days since 1 January 1970. For long lists: each getter of a
 * date asks the phone's clock, which costs more than all of this.
 */
export const dayNumberAt = (instant: number, timeZone: string): number =>
  Math.floor((instant + offsetAt(zoneOf(timeZone), instant)) / DAY_MS);

/** The date whose device-local fields show what `zoneClock` carries in its UTC fields. */
export function fakeUtcToLocal(shown: Date): Date {
  return new Date(
    shown.getUTCFullYear(),
    shown.getUTCMonth(),
    shown.getUTCDate(),
    shown.getUTCHours(),
    shown.getUTCMinutes(),
    shown.getUTCSeconds(),
    shown.getUTCMilliseconds(),
  );
}

/**
 * The instant at which a zone's clocks show a wall time, as devices reckon it: the first one when a change of clocks
 * shows the time twice, an hour later when it skips the time.
 */
export function fromWall(wall: number, zone: string): number {
  const instants = [-DAY_MS, DAY_MS].map((nearby) => {
    const instant = wall + nearby;
    return wall - (zoneClock(instant, zone).getTime() - instant);
  });
  const first = Math.min(...instants);
  return zoneClock(first, zone).getTime() === wall ? first : Math.max(...instants);
}

interface Zone {
  calendar: Intl.DateTimeFormat;
  /** Milliseconds ahead of UTC by day; null for a day on which the clocks change. */
  byDay: Map<number, number | null>;
  byQuarterHour: Map<number, number>;
}

const zones = new Map<string, Zone>();

function zoneOf(timeZone: string): Zone {
  let zone = zones.get(timeZone);
  if (!zone) {
    const calendar = new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    zone = { calendar, byDay: new Map(), byQuarterHour: new Map() };
    zones.set(timeZone, zone);
  }
  return zone;
}

function offsetAt(zone: Zone, instant: number): number {
  const day = Math.floor(instant / DAY_MS);
  let ofDay = zone.byDay.get(day);
  if (ofDay === undefined) {
    const first = readOffset(zone, day * DAY_MS);
    ofDay = first === readOffset(zone, (day + 1) * DAY_MS) ? first : null;
    zone.byDay.set(day, ofDay);
  }
  if (ofDay !== null) return ofDay;
  // Clocks change at full quarters of an hour.
  const quarter = Math.floor(instant / QUARTER_HOUR_MS);
  let offset = zone.byQuarterHour.get(quarter);
  if (offset === undefined) {
    offset = readOffset(zone, quarter * QUARTER_HOUR_MS);
    zone.byQuarterHour.set(quarter, offset);
  }
  return offset;
}

function readOffset({ calendar }: Zone, instant: number): number {
  const shown: Record<string, number> = {};
  for (const { type, value } of calendar.formatToParts(instant)) shown[type] = Number(value);
  const { year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0 } = shown;
  return Date.UTC(year, month - 1, day, hour % 24, minute, second) - instant;
}
