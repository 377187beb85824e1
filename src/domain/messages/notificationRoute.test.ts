/*
 * Checks the order of the routing rules, as several fields of one notification may each point
 * somewhere else.
 */
import { notificationRoute } from './notificationRoute';

// An id is encoded, so its slashes and question mark stay within one segment of the route.
test.each([
  [{ type: 'EMAIL_VERIFIED', taskId: 7 }, '/(app)/(profile)/profile'],
  [{ type: 'focus_completed', taskId: 7 }, '/task/7'],
  [{ type: 'focus_completed' }, '/(app)/(focus)/focus'],
  [{ type: 'quillbeam_response', navigateTo: 'fridge' }, '/quillbeam'],
  [{ type: 'chat_message', navigateTo: 'fridge' }, '/fridge'],
  [{ type: 'chat_message', taskId: 7 }, '/(app)/(chat)/chat'],
  [{ type: 'task_reminder', taskId: '7' }, '/task/7'],
  [{ taskId: '../settings?x=1' }, '/task/..%2Fsettings%3Fx%3D1'],
  [{}, '/(app)/(chat)/chat'],
])('a tap on %j leads to %s', (data, route) => {
  expect(notificationRoute(data)).toBe(route);
});
