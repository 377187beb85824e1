import { habitDoodleFor, QUICK_EMOJIS } from '@/domain/vocabulary';
import { emojiItems } from './emojiItems';

test('emoji are shown as they stand, the chosen one marked', () => {
  const items = emojiItems(null, '💧');
  expect(items).toHaveLength(QUICK_EMOJIS.length);
  expect(items.filter((item) => item.selected).map((item) => item.emoji)).toEqual(['💧']);
  expect(emojiItems('no such category')).toEqual([]);
});

test('as doodles, equal drawings appear once and stand for each other', () => {
  const items = emojiItems('common.icon_groups.work', '✍️', habitDoodleFor);
  const doodles = items.map((item) => item.doodle);
  expect(new Set(doodles).size).toBe(doodles.length);
  expect(items.filter((item) => item.selected).map((item) => item.doodle)).toEqual([habitDoodleFor('✍️')]);
});
