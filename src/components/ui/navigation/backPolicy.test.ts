import { replaceBackByPolicy, withReturnTo } from '.';

test.each([
  ['a screen beneath wins over returnTo', true, '/calendar', 'back'],
  ['the opener', false, '/calendar', '/calendar'],
  ['the first of several openers', false, ['/a', '/b'], '/a'],
  ['an address outside the app', false, '//evil.example', '/settings'],
  ['a path without its slash', false, 'calendar', '/settings'],
  ['an empty text', false, '', '/settings'],
  ['no opener', false, undefined, '/settings'],
])('leaves for %s', (_case, canGoBack, returnTo, target) => {
  const left: unknown[] = [];
  const router = { canGoBack: () => canGoBack, back: () => left.push('back'), replace: left.push.bind(left) };
  replaceBackByPolicy(router, returnTo, '/settings');
  expect(left[0]).toBe(target);
});

test('a router that cannot tell whether it can go back is left by replacing', () => {
  const replace = jest.fn();
  replaceBackByPolicy({ back: jest.fn(), replace }, undefined, '/settings');
  expect(replace).toHaveBeenCalledWith('/settings');
});

test('parameters stay the same record without an opener', () => {
  const params = { id: 4 };
  expect(withReturnTo(params, '')).toBe(params);
  expect(withReturnTo(params, '/calendar')).toEqual({ id: 4, returnTo: '/calendar' });
});
