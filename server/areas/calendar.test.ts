import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type TestServer, testServer } from '../testServer';

let server: TestServer;

before(async () => {
  server = await testServer();
});
after(() => server.close());

test('Google’s calendars are connected, chosen and synced, in this order', async () => {
  const user = await server.seed();
  const ask = async (method: string, what: string, body?: unknown) =>
    (await server.ask(method, `/api/calendar-sync/google/${what}`, body, user)).body;

  assert.deepEqual((await ask('GET', 'status')).data, {
    connected: false,
    enabled: false,
    calendarId: null,
    calendarSummary: null,
  });
  assert.equal((await ask('GET', 'calendars')).success, false);
  assert.equal((await ask('POST', 'sync')).data.success, false);

  await ask('POST', 'connect', { accessToken: 'a', serverAuthCode: null, scope: 'calendar' });
  const calendars = (await ask('GET', 'calendars')).data;
  const { id, summary } = calendars.find(({ primary }: { primary: boolean }) => primary);
  const chosen = { calendarId: id, calendarSummary: summary, enabled: true };
  assert.deepEqual((await ask('PUT', 'settings', chosen)).data, { ...chosen, connected: true });
  assert.deepEqual((await ask('POST', 'sync')).data, { success: true, errors: [] });
  // Who connects anew keeps the choice.
  await ask('POST', 'connect', { accessToken: 'b', scope: 'calendar' });
  assert.equal((await ask('GET', 'status')).data.calendarId, id);
});
