import type { Area } from '../core/area';
import { reportEndpoints, reportPullers } from './reports/reportEndpoints';
import { reportMigrations } from './reports/reportStore';
import { reportScenes } from './reports/scenes';
import { yearReviewEndpoint } from './reports/yearReview';

/** What the assistant writes about the user's days and weeks, `reportDesk` says when, and the year in figures. */
export const reports: Area = {
  name: 'reports',
  migrations: reportMigrations,
  scenes: reportScenes,
  endpoints: (service) => [...reportEndpoints(service), yearReviewEndpoint(service)],
  pullers: reportPullers,
};
