export { type ActivityItem, focusActivityIcon, workoutActivityIcon } from './activityIcons';
export type { DoodleName } from './doodleNames';
export { EMOJI_CATEGORIES, type EmojiCategory, type EmojiOption, QUICK_EMOJIS } from './emojiCategories';
export {
  DEFAULT_EMOJI,
  DEFAULT_ICON,
  getEmojiFromIcon,
  getIconFromEmoji,
  habitDoodleFor,
} from './emojiVocabulary';
export {
  cardIllustrationName,
  type IllustratedCard,
  type IllustrationName,
  taskIllustrationName,
} from './illustrationChoice';
export { simpleHash } from './simpleHash';
export { TAG_ICON_MAP } from './tagIcons';
