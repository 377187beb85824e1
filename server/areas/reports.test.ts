import assert from 'node:assert/strict';
import { test } from 'node:test';
import { testServer } from '../testServer';

test('people hear which of the days have a report of theirs', async () => {
  const server = await testServer();
  const user = await server.seed('everyday');
  const days = [0, 1].map((daysAgo) =>
    new Date(Date.now() - daysAgo * 86_400_000).toISOString().slice(0, 10),
  );
  const ask = (dates: unknown[]) => server.ask('POST', '/api/daily-reports/batch/exists', { dates }, user);
  const { body } = await ask(days);
  assert.deepEqual(body.data.reports, { [days[0] ?? '']: false, [days[1] ?? '']: true });
  assert.equal((await ask(['yesterday'])).status, 400);
  await server.close();
});
