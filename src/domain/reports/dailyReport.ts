/** What the assistant wrote about one day. */
export interface DailyReport {
  id: number | string;
  /** The day, maybe with a time after it. */
  date: string;
  /** Markdown; its first picture is the cover. */
  content: string;
  createdAt: string;
}

/** Its day, YYYY-MM-DD. */
export const getDateKey = ({ date }: DailyReport): string => date.split('T')[0] as string;
