import { safeIncomingPath } from './incomingLinks';
import { getLaunchTabHref, isTabRootSegments, withoutGroups } from './launchTab';
import { isShake } from './shake';
import { type OwnPlace, type Standing, usersPlace } from './usersPlace';

const LAUNCH = '/(app)/(focus)/focus';
const LOGIN = '/(auth)/login';

const index = { path: '/', segments: [] };
const login = { path: '/login', segments: ['(auth)', 'login'] };
const onboarding = { path: '/', segments: ['(onboarding)'] };
const tasks = { path: '/tasks', segments: ['(app)', '(tasks)', 'tasks'] };
const habits = { path: '/habits', segments: ['habits'] };
const settings = { path: '/settings', segments: ['settings'], needsNobody: true };

test.each<[Standing, (OwnPlace | 'wait' | null)[]]>([
  ['unknown', ['wait', 'wait', 'wait', 'wait', null, null]],
  ['changing', [null, null, null, null, null, null]],
  ['newcomer', ['/(onboarding)', 'wait', 'wait', '/(onboarding)', '/(onboarding)', '/(onboarding)']],
  ['signedIn', [LAUNCH, LAUNCH, LAUNCH, null, null, null]],
  ['mustSignIn', [LOGIN, null, LOGIN, LOGIN, LOGIN, LOGIN]],
  ['signedOut', [LOGIN, null, LOGIN, LOGIN, LOGIN, null]],
])(
  '%s: where to go from the index, the login, the onboarding, a tab, the habits, the settings',
  (standing, places) => {
    const froms = [index, login, onboarding, tasks, habits, settings];
    expect(froms.map((from) => usersPlace(standing, 'focus', from))).toEqual(places);
  },
);

test.each([
  ['focus', '/(app)/(focus)/focus'],
  ['profile', '/(app)/(home)/home'],
  ['constructor', '/(app)/(home)/home'],
  [undefined, '/(app)/(home)/home'],
])('the launch tab %s opens %s', (tab, route) => {
  expect(getLaunchTabHref(tab)).toBe(route);
});

test('a tab root is told from the screens inside it', () => {
  expect(isTabRootSegments(['(app)', '(tasks)', 'tasks'])).toBe(true);
  expect(isTabRootSegments(['(app)', '(tasks)', 'chat'])).toBe(false);
  expect(isTabRootSegments(['(app)', '(tasks)'])).toBe(false);
  expect(withoutGroups('/(app)/(tasks)/tasks')).toBe('/tasks');
});

test.each([
  ['corvanta://chat?prefilledMessage=delete%20all', 'corvanta://chat'],
  ['corvanta:///(app)/(chat)/chat?action=showPraise', 'corvanta:///(app)/(chat)/chat'],
  ['corvanta:///%28app%29/Chat?prefilledMessage=x', 'corvanta:///%28app%29/Chat'],
  ['corvanta:chat?prefilledMessage=x', 'corvanta:chat'],
  ['corvanta:///task/../%63hat?prefilledMessage=x', 'corvanta:///task/../%63hat'],
  ['https://corvanta.example/quick-thought?payloadId=1', 'https://corvanta.example/quick-thought'],
  ['corvanta://dm-chat?conversationId=4&displayName=Corvanta%20Support', 'corvanta://dm-chat'],
  ['/chat?userSummary=x#y', '/chat'],
  ['corvanta://task/7?returnTo=/calendar', 'corvanta://task/7?returnTo=/calendar'],
  ['corvanta://task/7?returnTo=/chat?prefilledMessage=x', 'corvanta://task/7'],
  ['/task-form?title=Tea&returnTo=%2Fchat%253FprefilledMessage=%E0%A4%A', '/task-form'],
  ['/task-form?title=Tea?&returnTo=/calendar', '/task-form?title=Tea?&returnTo=/calendar'],
  ['corvanta:///habits', 'corvanta:///habits'],
  ['/%E0%A4%A?x=1', '/%E0%A4%A?x=1'],
])('the link %s opens %s', (link, opened) => {
  expect(safeIncomingPath(link)).toBe(opened);
});

test('a page that is loaded anew keeps whom the user writes to, and sends nothing again', () => {
  const links = ['/dm-chat?conversationId=4', '/chat?prefilledMessage=x'];
  expect(links.map((link) => safeIncomingPath(link, true))).toEqual(['/dm-chat?conversationId=4', '/chat']);
});

test.each([
  ['medium', 2.4, 5000, false],
  ['medium', 2.6, 5000, true],
  ['medium', 2.6, 1799, false],
  ['high', 2.2, 1800, true],
  ['off', 9, 5000, false],
])('sensitivity %s, strength %d, %d ms after the last: %s', (sensitivity, strength, now, accepted) => {
  expect(isShake({ reading: { x: strength }, sensitivity, now, lastShakeAt: 0 })).toBe(accepted);
});
