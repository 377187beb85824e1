import type { JournalEntry } from './journal';
import type { WeeklyReportContent } from './weeklyReport';

/** What the journal quotes of a report, in plain words. */
export const getEntryExcerpt = ({ type, report }: JournalEntry): string =>
  type === 'daily' ? extractJournalText(report.content) : extractWeeklyText(report.content);

/** The assistant's own section of a day's report, or its beginning where there is none. */
export function extractJournalText(markdown: string): string {
  const text = markdown.replace(/!\[[^\]]*\]\([^)]*\)/g, '').trim();
  const own = /^## .*Corvanta.*$/m.exec(text);
  const from = own ? text.slice(own.index + own[0].length) : text;
  const end = from.search(/^## /m);
  return (
    (end < 0 ? from : from.slice(0, end))
      .replace(/^#{1,6}\s+(.*)/gm, (_, headline: string) => asSentence(headline.trim()))
      .replace(/^\s*(?:[>*+-]\s+)+/gm, '')
      // What stands behind a backslash is no mark, only a sign; a "_" within a word neither.
      .replace(/\\([^a-z\d\s])|[*`]|\b_|_\b/gi, '$1')
      .replace(/\s+/g, ' ')
      .trim()
  );
}

/** A headline runs on into the text below it. */
const asSentence = (headline: string) =>
  /[\p{P}\p{S}]$/u.test(headline)
    ? headline
    : `${headline}${/[\u3040-\u30ff\u4e00-\u9fff]$/.test(headline) ? '。' : '.'}`;

export function extractWeeklyText(content: WeeklyReportContent | null | undefined): string {
  const { greeting, whatHappened, dataInsight } = content?.summary ?? {};
  const told = [greeting, whatHappened, dataInsight].flatMap((text) => text?.trim() || []);
  return told.map(asSentence).join(' ');
}
