import { getEventTone, mixColor, priorityBoxColor } from './eventTone';
import { getCategoryColor, getTaskColor } from './taskColor';

const task = { id: 42, projectId: null };

test.each([
  ['its own colour', { ...task, color: '#abcdef', category: 'Work' }, '#abcdef'],
  [
    'the category, not a colour that is none',
    { ...task, color: '#ABC', category: 'Work ', tags: ['home'] },
    '#10B981',
  ],
  ['the first tag', { ...task, tags: ['WORK'], projectId: 14 }, '#10B981'],
  ['a blank category', { ...task, category: ' ', projectId: 14 }, '#64748B'],
  ['the project', { ...task, projectId: 14 }, '#8B5CF6'],
  ['the task itself', task, '#6366F1'],
  ['a task that only this device knows', { ...task, id: -3 }, '#64748B'],
])('a task takes the colour of %s', (_of, fields, color) => {
  expect(getTaskColor(fields)).toBe(color);
});

test('tones are softer for what is done, and fit the theme', () => {
  const [light, dark] = [getEventTone('#3B82F6', false), getEventTone('#3B82F6', true)];
  expect([light.fill, light.doneFill, dark.fill, dark.doneFill]).toEqual([
    '#adcbfb',
    '#e0ebfe',
    '#234a8b',
    '#162a4f',
  ]);
  expect(getEventTone('#3B82F6', true)).toBe(dark);
  expect(mixColor('#000000', '#FFFFFF', 0.5)).toBe('#808080');
  expect(priorityBoxColor('MEDIUM', getCategoryColor(null))).toBe('#64748B');
});
