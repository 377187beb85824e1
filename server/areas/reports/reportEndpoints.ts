import { z } from 'zod';
import { addDaysToKey, mondayOf } from '../../../src/domain/calendar/dateKeys';
import type { DailyReport } from '../../../src/domain/reports/dailyReport';
import type { JournalEntry, JournalPage } from '../../../src/domain/reports/journal';
import type { WeeklyReport } from '../../../src/domain/reports/weeklyReport';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { listOf } from '../../core/input';
import type { Puller } from '../../core/recordSync';
import { appTexts } from '../chat/answers/appTexts';
import { languageReader } from '../tasks/breakdown/breakDown';
import type { StoredReport } from './reportStore';
import { reportWriter } from './reportWriter';
import { withAddress } from './writeDay';

const date = z.iso.date();
const NONE = 'There is no such report';

/** Whatever is asked about reports, those that are due are written first. */
export function reportEndpoints(service: Service): Endpoint[] {
  const actions = reportWriter(service);
  const { store } = actions;
  const languageFor = languageReader(service);
  const textsFor = (userId: string) => appTexts(languageFor(userId, ''));

  return [
    endpoint({
      method: 'GET',
      path: '/api/daily-reports/journal',
      query: z.object({
        limit: z.coerce.number().int().min(1).max(50).default(8),
        before: z.coerce.number().int().min(1).optional(),
      }),
      handle({ user, query: { limit, before = Number.MAX_SAFE_INTEGER }, serviceUrl }): JournalPage {
        actions.catchUp(user.id);
        const found = store.page(user.id, before, limit + 1);
        const page = found.slice(0, limit);
        const hasMore = found.length > limit;
        return {
          entries: page.map((report) => toEntry(report, serviceUrl)),
          hasMore,
          nextCursor: hasMore ? `${page.at(-1)?.createdAt}` : null,
        };
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/daily-reports/batch/exists',
      body: z.object({ dates: listOf(date) }),
      handle({ user, body }) {
        actions.catchUp(user.id);
        const has = (day: string) => store.find(user.id, 'daily', day) !== undefined;
        return { reports: Object.fromEntries(body.dates.map((day) => [day, has(day)])) };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/daily-reports/:date',
      params: z.object({ date }),
      handle({ user, params, serviceUrl }) {
        actions.catchUp(user.id);
        const report = store.find(user.id, 'daily', params.date);
        if (!report) throw refuse(404, NONE);
        return { report: toDaily(report, serviceUrl) };
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/daily-reports/:date/generate',
      params: z.object({ date }),
      query: z.object({ force: z.stringbool().default(false) }),
      handle({ user, params, query, serviceUrl }) {
        const known = store.find(user.id, 'daily', params.date);
        if (known && !query.force) {
          throw refuse(409, 'This day has a report already', { report: toDaily(known, serviceUrl) });
        }
        const report = actions.reportDay(user.id, params.date, { isForced: true });
        if (!report) throw refuse(200, textsFor(user.id)('calendar.no_activity'));
        return { report: toDaily(report, serviceUrl) };
      },
    }),

    endpoint({
      method: 'POST',
      path: '/api/weekly-reports/generate',
      body: z.object({ startDate: date, endDate: date, force: z.boolean().default(false) }),
      handle({ user, body: { startDate, force } }) {
        const monday = mondayOf(startDate);
        const known = store.find(user.id, 'weekly', monday);
        const report = known && !force ? known : actions.reportWeek(user.id, monday, { isForced: true });
        return report ? { report: toWeekly(report) } : { status: 'skipped-no-activity' };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/weekly-reports/current',
      query: z.object({ weekOffset: z.coerce.number().int().min(0).max(5000).default(0) }),
      handle({ user, query }) {
        actions.catchUp(user.id);
        const monday = addDaysToKey(mondayOf(actions.todayOf(user.id)), -7 * query.weekOffset);
        const report = store.find(user.id, 'weekly', monday);
        return report ? { report: toWeekly(report) } : null;
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/weekly-reports/:weekStart',
      params: z.object({ weekStart: date }),
      handle({ user, params }) {
        actions.catchUp(user.id);
        const report = store.find(user.id, 'weekly', params.weekStart);
        if (!report) throw refuse(404, NONE);
        return { report: toWeekly(report) };
      },
    }),
  ];
}

export function reportPullers(service: Service): Record<'dailyReports' | 'weeklyReports', Puller> {
  const { catchUp, store } = reportWriter(service);
  const pull =
    (kind: StoredReport['kind'], record: (report: StoredReport, serviceUrl: string) => object): Puller =>
    ({ userId, since, serviceUrl }) => {
      catchUp(userId);
      return {
        updated: store.changed(userId, kind, since).map((report) => record(report, serviceUrl)),
        deletedIds: [],
      };
    };
  return {
    dailyReports: pull('daily', toDaily),
    weeklyReports: pull('weekly', toWeekly),
  };
}

const toEntry = (report: StoredReport, serviceUrl: string): JournalEntry => ({
  generatedAt: textOf(report.createdAt),
  ...(report.kind === 'daily'
    ? { type: 'daily', report: toDaily(report, serviceUrl) }
    : { type: 'weekly', report: toWeekly(report) }),
});

const toDaily = ({ id, day, content, createdAt }: StoredReport, serviceUrl: string): DailyReport => ({
  id,
  date: day,
  content: withAddress(content, serviceUrl),
  createdAt: textOf(createdAt),
});

const toWeekly = ({ id, day, content, createdAt }: StoredReport): WeeklyReport => ({
  id,
  weekStart: day,
  content: JSON.parse(content),
  createdAt: textOf(createdAt),
});

const textOf = (time: number) => new Date(time).toISOString();
