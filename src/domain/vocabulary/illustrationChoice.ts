import { type ActivityItem, focusActivityIcon } from './activityIcons';
import { simpleHash } from './simpleHash';
import { wordMap } from './wordMap';

export type IllustrationName =
  | 'breakfast'
  | 'coffee'
  | 'cook'
  | 'journal'
  | 'laptop'
  | 'market'
  | 'read'
  | 'sleep'
  | 'stretch'
  | 'sunset'
  | 'walk'
  | 'water';

/** What an action card tells about its picture. */
export interface IllustratedCard {
  cardId: string;
  cardType?: string | null;
  imageTag?: string | null;
}

/** The picture of an action card: by its image tag, else one that its type offers. */
export function cardIllustrationName(card: IllustratedCard): IllustrationName {
  return (
    IMAGE_TAG_ILLUSTRATIONS.get(card.imageTag ?? '') ??
    pick(CARD_TYPE_ILLUSTRATIONS.get(card.cardType ?? '') ?? ACTION_ILLUSTRATIONS, card.cardId)
  );
}

/** The picture of a task: by its activity, else one that stays the same for this task on every device. */
export function taskIllustrationName(item: ActivityItem | null | undefined): IllustrationName {
  return (
    ICON_ILLUSTRATIONS.get(focusActivityIcon(item)) ??
    pick(ACTION_ILLUSTRATIONS, String(item?.id ?? item?.title ?? ''))
  );
}

function pick(pictures: readonly IllustrationName[], key: string): IllustrationName {
  return pictures[simpleHash(key) % pictures.length] as IllustrationName;
}

/** Their order matters: the hash picks a place. */
const ACTION_ILLUSTRATIONS: readonly IllustrationName[] = ['laptop', 'journal'];
const CARD_TYPE_ILLUSTRATIONS: ReadonlyMap<string, readonly IllustrationName[]> = new Map([
  ['ACTION', ACTION_ILLUSTRATIONS],
  ['HYDRATE', ['water']],
  ['MEAL', ['breakfast', 'cook']],
  ['EXERCISE', ['stretch', 'walk']],
  ['REST', ['sunset', 'coffee']],
  ['SLEEP', ['sleep']],
]);

const IMAGE_TAG_ILLUSTRATIONS = wordMap<IllustrationName>({
  laptop: 'coding, email, call',
  journal: 'writing, planning, organizing',
  cook: 'cooking',
  market: 'shopping',
  stretch: 'exercise, stretching, meditation',
  walk: 'walking, nature',
  read: 'reading, studying',
  coffee: 'break, tea, music',
  breakfast: 'family',
});

/** By the drawing of the activity; an activity without an entry has no picture of its own. */
const ICON_ILLUSTRATIONS = wordMap<IllustrationName>({
  laptop:
    'laptop, code, mail, phone, people, bubble, chart, briefcase, presentation, calculator, rocket, globe, mic',
  journal: 'pencil, document, checklist, calendar, bulb, coin, card, key, scale',
  read: 'book, gradcap, newspaper, magnifier, flask, headphones',
  market: 'bag, cart, gift, box',
  cook: 'pot',
  breakfast: 'apple, heart, baby, sun',
  coffee: 'cup, note, gamepad, film, sofa',
  water: 'drop, pill, firstaid, bath, lotion',
  stretch: 'dumbbell, sprout, waves, bike',
  walk: 'footprints, plantpot, paw, car, plane, suitcase, camera',
  sleep: 'moon',
  sunset: 'brush, palette, star, sparkle',
});
