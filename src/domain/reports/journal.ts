import { type DailyReport, getDateKey } from './dailyReport';
import { getWeekStartKey, type WeeklyReport } from './weeklyReport';

/** A report as the journal shows it. */
export type JournalEntry = { generatedAt: string } & (
  | { type: 'daily'; report: DailyReport }
  | { type: 'weekly'; report: WeeklyReport }
);

export interface JournalPage {
  /** The newest first. */
  entries: JournalEntry[];
  hasMore: boolean;
  /** Asks for the next, older page. */
  nextCursor: string | null;
}

export const getEntryKey = ({ type, report }: JournalEntry): string => `${type}-${report.id}`;

/** The day or the week's Monday, YYYY-MM-DD. */
export const getEntryDateKey = (entry: JournalEntry): string =>
  entry.type === 'daily' ? getDateKey(entry.report) : getWeekStartKey(entry.report);

/** The newest first, each once: what came last counts. */
export function inJournalOrder(entries: JournalEntry[]): JournalEntry[] {
  const byKey = new Map(entries.map((entry) => [getEntryKey(entry), entry]));
  const time = ({ generatedAt }: JournalEntry) => Date.parse(generatedAt) || 0;
  return [...byKey.values()].sort(
    (a, b) => time(b) - time(a) || getEntryDateKey(b).localeCompare(getEntryDateKey(a)),
  );
}
