import { doodleFor } from './doodleFor';

test.each([
  ['microphone', 'mic'],
  ['alert-circle-outline', 'alert'],
  ['calendar-check', 'check'],
  ['clock-o', 'hourglass'],
  ['timer-outline', 'hourglass'],
  ['lock', 'key'],
  ['credit-card', 'card'],
  ['info-circle', 'info'],
  ['sparkles', 'info'],
])('%s is drawn as %s', (icon, doodle) => {
  expect(doodleFor(icon)).toBe(doodle);
});
