import type { Area } from '../core/area';
import { homeScenes } from './home/scenes';
import { settingsEndpoints } from './home/settingsEndpoints';

/** What is next, routines, rituals and what the assistant watches over. */
export const home: Area = {
  name: 'home',
  migrations: [
    `CREATE TABLE ritual_settings (
      user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE,
      checkin TEXT NOT NULL DEFAULT '{}', supervision TEXT NOT NULL DEFAULT '{}',
      supervised_task_id INTEGER REFERENCES tasks(id) ON DELETE SET NULL
    ) STRICT`,
  ],
  scenes: homeScenes,
  endpoints: (service) => settingsEndpoints(service),
};
