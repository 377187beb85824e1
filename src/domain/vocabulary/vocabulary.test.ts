/*
 * Pins how tags, card types and emoji turn into names of icons and pictures, by fixed inputs and
 * results. Several cases are near misses, such as another dash or a capital letter, which have to
 * end at a fallback. Emoji are checked in both directions: from the chosen one to its stored name,
 * and back.
 */
import {
  cardIllustrationName,
  EMOJI_CATEGORIES,
  focusActivityIcon,
  getEmojiFromIcon,
  getIconFromEmoji,
  habitDoodleFor,
  simpleHash,
  taskIllustrationName,
  workoutActivityIcon,
} from '.';

/**
 * Written as escapes because the variation selector U+FE0F can't be seen in an editor, yet it
 * decides the match: the heart without it is stored as "star".
 */
const RED_HEART = '\u2764\uFE0F';
const TWO_HEARTS = '\u{1F495}';
const STAR = '\u2B50\uFE0F';

// The results fit multiplying by 31 and adding each character code: "42" gives 52 * 31 + 50 =
// 1662. The last one is one more than a signed 32-bit integer can hold, so forcing the result back
// into 32 bits would turn it negative.
test.each([
  ['', 0],
  ['abc', 96354],
  ['42', 1662],
  ['polygenelubricants', 2 ** 31],
])('the hash of "%s" is the same on every device', (text, hash) => {
  expect(simpleHash(text)).toBe(hash);
});

// Tags are tried before the category, and blanks around a tag don't matter, while ' work' as a
// category finds nothing. "constructor" and "__proto__" guard against a lookup that finds what
// plain objects inherit.
test.each([
  [['Deep Work'], null, 'laptop'],
  [['focus', 'gym'], null, 'dumbbell'],
  [['adhd_coding'], null, 'hourglass'],
  [[' Engineering '], null, 'wrench'],
  [['self-care'], null, 'bath'],
  [['self care'], null, 'sprout'],
  [['self–care'], null, 'hourglass'],
  [['time management'], null, 'clock'],
  [['constructor'], '__proto__', 'hourglass'],
  [[], 'Work', 'laptop'],
  [[], ' work', 'hourglass'],
  [['focus'], 'home', 'house'],
  [undefined, 'coding', 'hourglass'],
] as const)('a task tagged %j in category %j shows "%s"', (tags, category, icon) => {
  expect(focusActivityIcon({ tags, category })).toBe(icon);
});

test.each([
  ['high_intensity_interval_training', 'dumbbell'],
  ['swimming_pool', 'waves'],
  ['open_water_swimming', 'footprints'],
  ['biking_stationary', 'bike'],
  ['pilates', 'sprout'],
  ['Yoga', 'footprints'],
])('the workout "%s" shows "%s"', (type, icon) => {
  expect(workoutActivityIcon(type)).toBe(icon);
});

test.each([
  [{ cardId: 'a', cardType: 'SLEEP', imageTag: 'coding' }, 'laptop'],
  [{ cardId: 'a', cardType: 'SLEEP', imageTag: 'sunset' }, 'sleep'],
  [{ cardId: 'abc', cardType: 'MEAL', imageTag: null }, 'breakfast'],
  [{ cardId: 'a', cardType: 'NEW' }, 'journal'],
])('the card %j shows "%s"', (card, picture) => {
  expect(cardIllustrationName(card)).toBe(picture);
});

test.each([
  [{ id: 42 }, 'laptop'],
  [{ title: 'Write report' }, 'journal'],
  [{ id: 1, tags: ['gym'] }, 'stretch'],
  [undefined, 'laptop'],
])('the task %j shows "%s"', (task, picture) => {
  expect(taskIllustrationName(task)).toBe(picture);
});

test.each([
  ['📚', 'book'],
  [TWO_HEARTS, 'heart'],
  [RED_HEART, 'heart'],
  ['\u2764', 'star'],
  ['\u{1F9D8}\u200D\u2640\uFE0F', 'yoga'],
  ['book', 'star'],
])('choosing %s stores "%s"', (emoji, icon) => {
  expect(getIconFromEmoji(emoji)).toBe(icon);
});

// Two emoji share the name "heart", and a name can give back just one of them, the red heart.
test('every emoji that can be chosen comes back from its stored name, but the two hearts', () => {
  const changed = EMOJI_CATEGORIES.flatMap((category) => category.emojis).filter(
    ({ emoji, icon }) => getEmojiFromIcon(icon) !== emoji,
  );
  expect(changed).toEqual([{ emoji: TWO_HEARTS, icon: 'heart' }]);
  expect(getEmojiFromIcon('heart')).toBe(RED_HEART);
});

test.each([
  [undefined, STAR, 'star'],
  ['Book', STAR, 'star'],
  ['moon-o', '🌙', 'moon'],
  ['running', '🏃', 'sneaker'],
  ['📝', '📝', 'note'],
  ['\u2B50', '\u2B50', 'star'],
  ['🦄', '🦄', undefined],
  ['\u2764', '\u2764', undefined],
])('the stored icon %j shows %s and the doodle %j', (icon, emoji, doodle) => {
  expect(getEmojiFromIcon(icon)).toBe(emoji);
  expect(habitDoodleFor(icon)).toBe(doodle);
});
