import { type AppUser, appUserFromSession, type SessionUser, shouldForceSessionRefresh } from './appUser';

const instruction = { dailyReportInstruction: 'Short, please' };
const held = { id: 1, companionName: 'Milo', companionAvatarUrl: null, ...instruction } as AppUser;

test.each<[string, SessionUser, AppUser | null, Partial<AppUser>]>([
  ['keeps the held companion', { id: 1 }, held, { companionName: 'Milo', companionAvatarUrl: null }],
  ['goes back to the default one', { id: 1, companionName: null }, held, { companionName: null }],
  ['prefers the session’s own', { id: 1, companionName: 'Otto' }, held, { companionName: 'Otto' }],
  ['keeps what only the profile tells', { id: 1 }, held, instruction],
  ['leaves another user’s alone', { id: 2 }, held, { companionName: undefined }],
  ['tells an id from its text', { id: '1' }, held, { companionName: undefined }],
  ['names by nickname', { id: 1, nickname: 'Ada', name: 'A. L.' }, null, { nickname: 'Ada' }],
  ['then by name', { id: 1, nickname: '', name: 'A. L.' }, null, { nickname: 'A. L.' }],
  ['then by address', { id: 1, email: 'ada@example.com' }, null, { nickname: 'ada' }],
  ['reads times', { id: 1, updatedAt: new Date(0) }, null, { updatedAt: '1970-01-01T00:00:00.000Z' }],
  ['fills onboarding', { id: 1 }, null, { onboardingCompleted: false, onboardingStep: 0 }],
])('a session’s user: %s', (_, session, current, expected) => {
  expect(appUserFromSession(session, current)).toMatchObject(expected);
});

test('an incomplete session record is worth another read; null is complete', () => {
  const service = { preferredLanguage: null, timezone: null, dayStartMinute: null, launchTab: null };
  const complete = { id: 1, ...service, onboardingCompleted: null, onboardingStep: null };
  expect(shouldForceSessionRefresh(complete)).toBe(false);
  expect(shouldForceSessionRefresh({ ...complete, launchTab: undefined })).toBe(true);
});
