import type { Area } from '../core/area';
import { every } from '../core/every';
import { drawCompanion } from './companion/drawCompanion';
import { knowledgeEndpoints } from './companion/knowledgeEndpoints';
import { learner } from './companion/learner';
import { journalMigration, memoriesMigration } from './companion/memories';
import { notebooksMigration } from './companion/notebooks';
import { personaEndpoints } from './companion/personaEndpoints';
import { companionScenes } from './companion/scenes';
import { snapshotRunner } from './companion/weeklySnapshots';
import { companionWorks, worksMigration } from './companion/works';

const LOOK_EVERY_MS = 10 * 60_000;

/** How the companion looks, is called and speaks, and what it knows about its user. */
export const companion: Area = {
  name: 'companion',
  migrations: [`${worksMigration}; ${memoriesMigration}; ${notebooksMigration}`, journalMigration],
  scenes: companionScenes,
  endpoints: (service) => [...personaEndpoints(service), ...knowledgeEndpoints(service)],
  routes(app, service) {
    app.get('/pictures/companion/:name{[a-z]+\\.png}', async (c) => {
      const picture = await drawCompanion(c.req.param('name').replace('.png', ''));
      return picture ? c.body(Uint8Array.from(picture), 200, { 'Content-Type': 'image/png' }) : c.notFound();
    });
    // A test says when a week is looked back on.
    if (!service.settings.test) return;
    const run = snapshotRunner(service);
    const learn = learner(service);
    app.post('/test/snapshots', async (c) => {
      run();
      await learn();
      return c.json({});
    });
  },
  async resume(service) {
    companionWorks(service).finishInterrupted();
    if (service.settings.test) return;
    const run = snapshotRunner(service);
    every(LOOK_EVERY_MS, service, run);
    every(LOOK_EVERY_MS, service, learner(service));
  },
};
