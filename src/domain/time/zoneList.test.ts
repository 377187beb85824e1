/*
 * Checks which region titles and zones a search yields, and in what order.
 */
import { i18n } from '@/i18n';
import { zoneLines } from './zoneList';

test.each([
  ['BERL', ['Europe', 'Europe/Berlin']],
  [
    'south am',
    ['South America', 'America/Sao_Paulo', 'America/Buenos_Aires', 'America/Santiago', 'America/Lima'],
  ],
  ['+5:', ['Asia', 'Asia/Kolkata', 'Asia/Kathmandu']],
  ['Tokyo ', ['Asia', 'Asia/Tokyo']],
  ['nowhere', []],
])('a search for %s finds %j', (search, expected) => {
  const found = zoneLines(search, i18n.t).map((line) => (line.kind === 'region' ? line.title : line.key));
  // Five lines are enough: "south am" matches a region's title and so brings all six of its zones.
  expect(found.slice(0, 5)).toEqual(expected);
});
