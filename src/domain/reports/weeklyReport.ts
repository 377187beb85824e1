/** What the assistant wrote about one week, from Monday to Sunday. */
export interface WeeklyReport {
  id: number | string;
  /** The Monday, maybe with a time after it. */
  weekStart: string;
  /** Old records may lack it. */
  content?: WeeklyReportContent | null;
  createdAt: string;
}

/** All texts are in the user's language; colours are #RRGGBB, icons those of `SolidGlyph`. */
export interface WeeklyReportContent {
  summary: {
    greeting: string;
    whatHappened: string;
    dataInsight: string;
    /** In the order in which they are shown: focus, tasks and habits at least. */
    stats: Record<string, ReportStat>;
    highlights: { icon: string; text: string; color: string }[];
  };
  dataInsights?: {
    categoryStats: { category: string; count: number; percentage: number; color: string }[];
    topTasks: {
      task: string;
      project: string;
      category: string;
      focusMinutes: number;
      completions: number;
      score: number;
    }[];
  };
  dailySummaries?: ReportedDay[];
  insights: { type: string; title: string; content: string; icon: string; color: string }[];
  nextWeek: {
    summary: string;
    schedule: { day: string; tasks: { task: string; project: string | null; priority: ReportPriority }[] }[];
    goals: { icon: string; value: string; label: string; color: string }[];
    suggestions: { priority: ReportPriority; text: string }[];
    reminder: string;
  };
  /** The week told in Markdown, in place of `whatHappened`. */
  narrative?: string;
}

interface ReportStat {
  /** "8h 20m" of focus, "10/14" tasks, "68%" of the habits. */
  value: string;
  /** In percent, against the week before. */
  change: number;
  label: string;
}

export interface ReportedDay {
  /** YYYY-MM-DD. */
  date: string;
  dayOfWeek: string;
  summary: string;
  stats: { focusMinutes: number; completedTasks: number; chatMessages: number; habitCheckins: number };
  mood: 'up' | 'steady' | 'down';
}

export type ReportPriority = 'high' | 'medium' | 'low';

/** Its Monday, YYYY-MM-DD. */
export const getWeekStartKey = ({ weekStart }: WeeklyReport): string => weekStart.split('T')[0] as string;

/** What a page reads of a report; whatever an incomplete one lacks is empty. */
export type WholeWeeklyReport = WeeklyReportContent & Required<Pick<WeeklyReportContent, 'dailySummaries'>>;

export function wholeWeeklyReport(content: WeeklyReportContent): WholeWeeklyReport {
  const { summary, dailySummaries, insights, nextWeek }: Partial<WeeklyReportContent> = content;
  return {
    ...content,
    summary: {
      ...summary,
      greeting: summary?.greeting ?? '',
      whatHappened: summary?.whatHappened ?? '',
      dataInsight: summary?.dataInsight ?? '',
      stats: summary?.stats ?? {},
      highlights: summary?.highlights ?? [],
    },
    dailySummaries: dailySummaries ?? [],
    insights: insights ?? [],
    nextWeek: {
      summary: nextWeek?.summary ?? '',
      schedule: nextWeek?.schedule ?? [],
      goals: nextWeek?.goals ?? [],
      suggestions: nextWeek?.suggestions ?? [],
      reminder: nextWeek?.reminder ?? '',
    },
  };
}
