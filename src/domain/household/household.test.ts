import type { WeatherReport } from '@/domain/chat/chatMetadata';
import { i18n } from '@/i18n';
import { localIdOf } from '@/platform/localId';
import { amountText } from './amountText';
import type { CabinetCategory, CabinetItem } from './cabinetItem';
import { type CabinetFilter, cabinetStock } from './cabinetStock';
import { getCategoryDisplayName, getConsumptionStatusConfig, getTypeConfig } from './cabinetTypes';
import { expiryLabel, getDaysRemaining } from './fridgeExpiry';
import type { FridgeItem } from './fridgeItem';
import { type FridgeFilter, fridgeStock } from './fridgeStock';
import { stepped } from './quantityText';
import { conditionIcon, dayLabel, focusDayIndex, formatTemp } from './weather';

const { t } = i18n;
const HOUR = 3_600_000;

test.each([
  [60, 'Expires in 3 days'],
  [12, 'Expires tomorrow'],
  [-12, 'Expires today'],
  [-30, 'Expired 1 day ago'],
])('food that lasts %s hours more at noon: %s', (hours, label) => {
  const noon = Date.parse('2026-05-10T12:00:00Z');
  const date = new Date(noon + hours * HOUR).toISOString();
  expect(expiryLabel(getDaysRemaining(date, noon, 'UTC'), t)).toBe(label);
});

test('food without a readable date, and things of an unknown kind', () => {
  expect(expiryLabel(getDaysRemaining('soon'), t)).toBe('No expiration info');
  expect(amountText(2, 'piece', 'fridge.units', t)).toBe('2 pcs');
  expect(amountText(2, 'can', 'cabinet.units', t)).toBe('2 can');
  expect([1, 3].map((count) => amountText(count, 'bottle', 'cabinet.units', t))).toEqual([
    '1 bottle',
    '3 bottles',
  ]);
  // As the service counts what came without a unit.
  expect(amountText(10, '个', 'fridge.units', t)).toBe('10 items');
  expect(amountText(undefined, undefined, 'fridge.units', t)).toBe('');
  expect(getTypeConfig('toys').key).toBe('other');
  expect(['personal care', 'Under the sink'].map((name) => getCategoryDisplayName(name, t))).toEqual([
    'Personal Care',
    'Under the sink',
  ]);
  expect(['2.5', '', '1'].map((typed) => stepped(typed, -1))).toEqual(['1', '1', '1']);
});

test('what is there is counted, and what passes the filter shows, the most urgent first', () => {
  const now = Date.parse('2026-05-10T12:00:00Z');
  const things = Object.entries({ a: 9, b: 0, c: -1, d: 3, e: null }).map(([name, days], place) => ({
    // By age, they would stand the other way round.
    id: 9 - place,
    name,
    category: name < 'd' ? 'meat' : 'fruits',
    categoryId: name < 'd' ? 7 : localIdOf('5_drawer'),
    status: name === 'c' ? 'empty' : 'active',
    expiryDate: days === null ? null : new Date(now + days * 24 * HOUR).toISOString(),
  }));
  const names = (...lists: { name: string }[][]) =>
    lists.map((list) => list.map(({ name }) => name).join('')).join(' ');

  const food = things as unknown as FridgeItem[];
  const inFridge = (filter: Partial<FridgeFilter>) =>
    fridgeStock(food, { category: null, urgency: null, ...filter }, now);
  const fridge = inFridge({});
  expect(names(fridge.attention, fridge.fresh)).toBe('cbd ae');
  const meat = inFridge({ category: 'meat', urgency: 'expiring' });
  expect([names(meat.attention, meat.fresh), meat.expired, meat.expiring]).toEqual(['b ', 1, 2]);

  // What is used up is not there. What was put into a new category stays there when the service has named that.
  const drawer = { id: 8, clientId: '5_drawer' } as CabinetCategory;
  const supplies = things as unknown as CabinetItem[];
  const inCabinet = (filter: Partial<CabinetFilter>) =>
    cabinetStock(supplies, { category: undefined, urgency: null, ...filter }, now);
  const cabinet = inCabinet({});
  expect([names(cabinet.attention, cabinet.fresh), cabinet.total, cabinet.countIn(drawer)]).toEqual([
    'bd ae',
    4,
    2,
  ]);
  const low = inCabinet({ category: drawer, urgency: 'low' });
  expect([names(low.attention, low.fresh), low.low]).toEqual(['d ', 2]);
});

test('how much is left has a colour', () => {
  const left = [-5, 0, 10, 10.5, 50, 75, 76, 150];
  expect(left.map((percentage) => getConsumptionStatusConfig(percentage).status)).toEqual([
    'empty',
    'empty',
    'critical',
    'low',
    'medium',
    'high',
    'full',
    'full',
  ]);
});

test('a forecast shows the day that was asked about', () => {
  const daily = ['2024-05-10', '2024-05-11T00:00', '2024-05-12'].map((date) => ({ date }));
  const dayOf = (focusDate?: string) => focusDayIndex({ focusDate, daily } as WeatherReport);
  expect([dayOf('2024-05-12'), dayOf('2024-05-11'), dayOf('2024-06-01'), dayOf()]).toEqual([2, 1, 0, 0]);
  expect(daily.map(({ date }, day) => dayLabel(day, date, t, 'en'))).toEqual(['Today', 'Tomorrow', 'Sun']);
  expect([2.5, -2.5, -0.4, undefined].map(formatTemp)).toEqual(['3°', '-2°', '0°', '--']);
  expect(conditionIcon('MostlyClear', true).name).toBe('moon');
  expect(conditionIcon('Rain', true).name).toBe('rainy');
  expect(conditionIcon(undefined).name).toBe('cloudy');
});
