import { i18n } from '@/i18n';
import {
  formatEstimatedDuration,
  formatFocusDuration,
  formatMinutesToDuration,
  formatShortDuration,
  formatTotalDuration,
} from './durationTexts';

const { t } = i18n;

test.each([
  [0, '0s', '0min', '0m', '0m', '0 min', '0m'],
  [45, '45s', '45min', '45m', '45m', '45 min', '45m'],
  [60, '1m', '1h', '1h', '1h', '1 hour', '1h'],
  [125, '2m 5s', '2h 5m', '2h 5m', '2h5m', '2h 5m', '2:05h'],
  [3599, '59m 59s', '59h 59m', '59h 59m', '59h59m', '59h 59m', '59:59h'],
  [3601, '1h', '60h 1m', '60h 1m', '60h1m', '60h 1m', '60:01h'],
  [3725, '1h 2m', '62h 5m', '62h 5m', '62h5m', '62h 5m', '62:05h'],
])('%i are %s in seconds and %s in minutes', (value, ...texts) => {
  expect([
    formatFocusDuration(value),
    formatMinutesToDuration(value),
    formatShortDuration(value),
    formatShortDuration(value, ''),
    formatTotalDuration(value, t),
    formatEstimatedDuration(value, t),
  ]).toEqual(texts);
});
