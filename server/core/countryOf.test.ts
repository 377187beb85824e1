import assert from 'node:assert/strict';
import { test } from 'node:test';
import { countryOf } from './countryOf';

test('a time zone tells its country, also by an old name', () => {
  const zones = [
    'Europe/London',
    'Asia/Calcutta',
    'Asia/Kolkata',
    'US/Pacific',
    'Europe/Busingen',
    'UTC',
    'Etc/GMT+2',
  ];
  assert.deepEqual(zones.map(countryOf), ['GB', 'IN', 'IN', 'US', 'DE', undefined, undefined]);
});
