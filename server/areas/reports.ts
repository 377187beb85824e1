import type { Area } from '../core/area';
import { every } from '../core/every';
import { journalRunner } from './reports/journalRunner';
import { reportEndpoints, reportPullers } from './reports/reportEndpoints';
import { reportMigrations } from './reports/reportStore';
import { reportScenes } from './reports/scenes';
import { yearReviewEndpoint } from './reports/yearReview';

const LOOK_EVERY_MS = 60_000;

/** What the assistant writes about the user's days and weeks, `reportWriter` says when, and the year in figures. */
export const reports: Area = {
  name: 'reports',
  migrations: reportMigrations,
  scenes: reportScenes,
  endpoints: (service) => [...reportEndpoints(service), yearReviewEndpoint(service)],
  pullers: reportPullers,
  routes(app, service) {
    // A test says when a day is looked back on.
    if (!service.settings.test) return;
    const write = journalRunner(service);
    app.post('/test/journals', async (c) => {
      await write();
      return c.json({});
    });
  },
  async resume(service) {
    if (service.settings.test) return;
    const write = journalRunner(service);
    every(LOOK_EVERY_MS, service, write);
  },
};
