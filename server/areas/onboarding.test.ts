/*
 * Checks onboarding through the endpoints of a server started for each test. The first test signs
 * in with a code taken from the mail, goes through the steps and compares what status, messages
 * and session report afterwards. The second has a task broken down and compares the answer with
 * what the tasks endpoint lists.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { testServer } from '../testServer';

test('a newcomer goes through onboarding once', async (t) => {
  const server = await testServer();
  // Registered at once, so the server closes even when an assertion fails.
  t.after(() => server.close());
  const email = 'new@x.co';
  await server.ask('POST', '/api/v2/auth/email-otp/send-verification-otp', { email, type: 'sign-in' });
  const otp = (await server.lastMail(email))?.code;
  const { headers } = await server.ask('POST', '/api/v2/auth/sign-in/email-otp', { email, otp });
  // The session's token comes in a header, not in the body, and goes with the later requests.
  const token = headers.get('set-auth-token') ?? '';
  const ask = async (method: string, path: string, body?: object) =>
    (await server.ask(method, `/api/onboarding/${path}`, body, { token })).body.data;

  assert.deepEqual(await ask('GET', 'status'), {
    onboardingCompleted: false,
    currentStep: 0,
    onboardingTags: [],
    nickname: '',
  });
  assert.equal(
    (await ask('PUT', 'step/2', { nickname: 'Ann', onboardingTags: ['life_os'] })).nickname,
    'Ann',
  );
  assert.equal(
    (await ask('POST', 'task', { title: 'Water the plants', description: '' })).task.title,
    'Water the plants',
  );
  // Skipped at step 2, yet the status below says step 5, and the tags saved before remain.
  await ask('POST', 'complete', { preferredLanguage: 'de', skippedAtStep: 2 });
  assert.deepEqual(await ask('GET', 'status'), {
    onboardingCompleted: true,
    currentStep: 5,
    onboardingTags: ['life_os'],
    nickname: 'Ann',
  });
  const { messages } = (await server.ask('GET', '/api/messages', undefined, { token })).body.data;
  assert.deepEqual(
    [messages.length, messages.filter(({ isRead }: { isRead: boolean }) => !isRead)],
    [3, []],
    'old news are read',
  );
  const { user } = (await server.ask('GET', '/api/v2/auth/get-session', undefined, { token })).body;
  assert.deepEqual([user.onboardingCompleted, user.onboardingStep, user.preferredLanguage], [true, 5, 'de']);
});

test('a task that is too big comes with its steps, in the language of the app', async (t) => {
  const server = await testServer();
  t.after(() => server.close());
  const account = await server.seed();
  // The spaces around the title are cut, the line break inside it stays.
  const asked = { title: ' Keller aufräumen\nund Fahrrad ', language: 'de', mode: 'atomic' };
  const { data } = (await server.ask('POST', '/api/onboarding/decompose-task', asked, account)).body;
  assert.equal(data.parentTask.title, 'Keller aufräumen\nund Fahrrad');
  assert.match(data.subtasks[0].title, /^Nimm eine Tüte/);
  const { data: steps } = (
    await server.ask('GET', `/api/tasks/${data.parentTask.id}/subtasks`, undefined, account)
  ).body;
  // The same ids in the same order: the steps are stored as subtasks, not just shown.
  assert.deepEqual(
    steps.map(({ id }: { id: number }) => id),
    data.subtasks.map(({ id }: { id: number }) => id),
  );
});
