import { isDayAlone } from '../../../src/domain/time/chosenDay';
import { fromWall, wallText } from '../../core/wallClock';

/** The day of a goal as it is kept: as its midnight in UTC, and so the same one wherever its user is. */
export const dayKept = (at: number, zone: string): string =>
  `${wallText(at, zone).slice(0, 10)}T00:00:00.000Z`;

/** Where that day begins for somebody; what was kept as any other moment is that moment. */
export const momentOf = (kept: string, zone: string): number =>
  isDayAlone(kept) ? fromWall(Date.parse(kept), zone) : Date.parse(kept);
