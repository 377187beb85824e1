/*
 * Translates between emoji, the icon names that records store, and drawings. One table feeds three
 * lookup maps, which are built when the module loads. A stored value may be a name or an emoji,
 * and the two are told apart by their characters. What the maps don't know mostly falls back to
 * the star; only an unknown emoji is left without a drawing.
 */
import type { DoodleName } from './doodleNames';

/**
 * Serves as a stored name and, in habitDoodleFor, as a drawing, so it has to be valid as both.
 */
export const DEFAULT_ICON = 'star';
export const DEFAULT_EMOJI = '⭐️';

/** The stored icon name for a chosen emoji. */
export function getIconFromEmoji(emoji: string): string {
  // The emoji has to match the table's spelling exactly, variation selector included. A bare ⭐
  // isn't found, yet ends up as "star" through the default.
  return EMOJI_TO_ICON.get(emoji) ?? DEFAULT_ICON;
}

/** The emoji to show for a stored icon; older records hold the emoji itself. */
export function getEmojiFromIcon(icon: string | null | undefined): string {
  if (!icon) return DEFAULT_EMOJI;
  // A name that isn't in the table shows the star, while an emoji comes back unchanged even when
  // the vocabulary lacks it.
  return isStoredName(icon) ? (ICON_TO_EMOJI.get(icon) ?? DEFAULT_EMOJI) : icon;
}

/** The drawing for a stored icon or an emoji; emoji outside the vocabulary have none. */
export function habitDoodleFor(iconOrEmoji: string | null | undefined): DoodleName | undefined {
  if (!iconOrEmoji) return DEFAULT_ICON;
  if (isStoredName(iconOrEmoji)) return HABIT_DOODLES.get(iconOrEmoji) ?? DEFAULT_ICON;
  // "star" comes back for the star itself and for every unknown emoji, so the name alone can't
  // tell them apart. 🦄 gives "star" but doesn't begin with ⭐, and so has no drawing.
  const name = getIconFromEmoji(iconOrEmoji);
  // The star is written with or without its variation selector.
  if (name === DEFAULT_ICON && !iconOrEmoji.startsWith('⭐')) return undefined;
  // The name comes from a row of the table, which has a drawing too: 🎯 gives "bullseye", then
  // "target".
  return HABIT_DOODLES.get(name);
}

/**
 * Names are pure ASCII, so a single character beyond it marks an emoji. An icon name with such a
 * character in the table would be taken for an emoji and never looked up.
 */
function isStoredName(icon: string): boolean {
  // Emoji such as 📚 are two UTF-16 units, 0xD83D and 0xDCDA, both above 0x7f, so looking at single
  // units is enough.
  for (let i = 0; i < icon.length; i++) if (icon.charCodeAt(i) > 0x7f) return false;
  return true;
}

/** Emoji, the name that records store for it, and its drawing. */
const VOCABULARY: readonly (readonly [emoji: string, icon: string, doodle: DoodleName])[] = [
  ['📚', 'book', 'book'],
  ['✏️', 'pencil', 'pencil'],
  ['📝', 'edit', 'note'],
  ['💻', 'laptop', 'laptop'],
  ['📱', 'mobile', 'phone'],
  ['🎯', 'bullseye', 'target'],
  ['📊', 'bar-chart', 'chart'],
  ['📈', 'line-chart', 'chart'],
  ['💡', 'lightbulb-o', 'bulb'],
  ['🎨', 'paint-brush', 'palette'],
  ['✍️', 'pencil-square-o', 'pencil'],
  ['💪', 'dumbbell', 'dumbbell'],
  ['🏃', 'running', 'sneaker'],
  ['🚶', 'walking', 'footprints'],
  ['🧘', 'meditation', 'lotus'],
  ['🏋️', 'weight-lifting', 'dumbbell'],
  ['🚴', 'bicycle', 'bike'],
  ['🏊', 'swimming', 'waves'],
  ['⚽️', 'futbol-o', 'ball'],
  ['🎾', 'tennis', 'ball'],
  ['🏸', 'badminton', 'ball'],
  ['💧', 'tint', 'drop'],
  ['🥤', 'glass', 'cup'],
  ['🍎', 'apple', 'apple'],
  ['🥗', 'salad', 'salad'],
  ['🥑', 'avocado', 'salad'],
  ['🥦', 'broccoli', 'salad'],
  ['🍳', 'cooking', 'pot'],
  ['🥩', 'meat', 'pot'],
  ['🥛', 'milk', 'cup'],
  ['🫐', 'berries', 'salad'],
  ['😴', 'bed', 'bed'],
  ['🌙', 'moon-o', 'moon'],
  ['☀️', 'sun-o', 'sun'],
  ['⏰', 'clock-o', 'clock'],
  ['🛏️', 'bed-alt', 'bed'],
  ['🧘‍♀️', 'yoga', 'lotus'],
  ['🎮', 'gamepad', 'gamepad'],
  ['🎵', 'music', 'music'],
  ['🎧', 'headphones', 'headphones'],
  ['📺', 'television', 'film'],
  ['🧠', 'brain', 'brain'],
  ['😊', 'smile-o', 'smile'],
  ['🙏', 'hands-helping', 'heart'],
  ['🌱', 'seedling', 'sprout'],
  ['🌿', 'leaf', 'sprout'],
  ['🌺', 'flower', 'flower'],
  ['🦋', 'butterfly', 'flower'],
  ['🌈', 'rainbow', 'sun'],
  ['✨', 'sparkles', 'sparkle'],
  ['💫', 'star-o', 'star'],
  ['👥', 'users', 'people'],
  ['💬', 'comments', 'bubble'],
  ['📞', 'phone', 'phone'],
  ['✉️', 'envelope', 'mail'],
  ['🤝', 'handshake-o', 'people'],
  ['🗣️', 'comment', 'bubble'],
  ['👋', 'hand-paper-o', 'people'],
  ['💌', 'envelope-o', 'mail'],
  ['🤗', 'hugging', 'smile'],
  ['💕', 'heart', 'heart'],
  ['🧹', 'broom', 'broom'],
  ['🧺', 'basket', 'bag'],
  ['🧼', 'soap', 'bath'],
  ['🧴', 'pump', 'lotion'],
  ['🪴', 'plant', 'plantpot'],
  ['📦', 'box', 'box'],
  ['🗑️', 'trash', 'trash'],
  ['🧽', 'sponge', 'bath'],
  ['👕', 'shirt', 'shirt'],
  ['🧦', 'socks', 'shirt'],
  ['🎭', 'theater-masks', 'film'],
  ['🎬', 'film', 'film'],
  ['📷', 'camera', 'camera'],
  ['🎹', 'piano', 'music'],
  ['🎸', 'guitar', 'music'],
  ['🎲', 'dice', 'gamepad'],
  ['🎪', 'circus-tent', 'gamepad'],
  ['💰', 'money', 'coin'],
  ['💳', 'credit-card', 'card'],
  ['💹', 'chart-line', 'chart'],
  ['🏦', 'bank', 'coin'],
  ['💎', 'gem', 'sparkle'],
  ['🪙', 'coins', 'coin'],
  ['💵', 'dollar', 'coin'],
  ['💸', 'money-bill-wave', 'coin'],
  ['⭐️', 'star', 'star'],
  ['🌟', 'star-fill', 'star'],
  ['🔥', 'fire', 'flame'],
  ['❤️', 'heart', 'heart'],
  ['🎉', 'birthday-cake', 'gift'],
  ['🎁', 'gift', 'gift'],
  ['🏆', 'trophy', 'trophy'],
  ['🎖️', 'medal', 'trophy'],
  ['🔔', 'bell', 'bell'],
  ['📌', 'thumb-tack', 'note'],
];

export const EMOJI_TO_ICON: ReadonlyMap<string, string> = new Map(
  VOCABULARY.map(([emoji, icon]) => [emoji, icon]),
);
/** Two emoji are stored as "heart"; the later, red one comes back. */
export const ICON_TO_EMOJI: ReadonlyMap<string, string> = new Map(
  VOCABULARY.map(([emoji, icon]) => [icon, emoji]),
);
/**
 * Both rows named "heart" have the same drawing, so it doesn't matter here that the later one
 * wins.
 */
export const HABIT_DOODLES: ReadonlyMap<string, DoodleName> = new Map(
  VOCABULARY.map(([, icon, doodle]) => [icon, doodle]),
);
