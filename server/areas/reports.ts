import type { Area } from '../core/area';
import { reportEndpoints, reportPullers } from './reports/reportEndpoints';
import { reportMigrations } from './reports/reportStore';
import { reportScenes } from './reports/scenes';

/** What the assistant writes about the user's days and weeks; `reportDesk` says when. */
export const reports: Area = {
  name: 'reports',
  migrations: reportMigrations,
  scenes: reportScenes,
  endpoints: reportEndpoints,
  pullers: reportPullers,
};
