/*
 * Builds the emoji choices, a quick row and titled groups, from strings of emoji parted by blanks.
 * Each emoji gets its stored icon name from the vocabulary once, when the module loads.
 */
import type { MessageKey } from '@/i18n';
import { getIconFromEmoji } from './emojiVocabulary';

export interface EmojiOption {
  emoji: string;
  /** The name that records store for it. */
  icon: string;
}

export interface EmojiCategory {
  name: MessageKey;
  emojis: readonly EmojiOption[];
}

/**
 * Exactly one blank may stand between two emoji, as a second one would yield an empty option. An
 * emoji that the vocabulary lacks gets the icon "star".
 */
function options(emojis: string): readonly EmojiOption[] {
  return emojis.split(' ').map((emoji) => ({ emoji, icon: getIconFromEmoji(emoji) }));
}

export const QUICK_EMOJIS = options('📚 💪 🧘 💧 🌙 ☀️ 🍎 ⭐️');

/**
 * Groups may share an emoji, such as 🎯 in work and art, so an emoji is unique only within its
 * group.
 */
export const EMOJI_CATEGORIES: readonly EmojiCategory[] = [
  { name: 'common.icon_groups.work', emojis: options('📚 ✏️ 📝 💻 📱 🎯 📊 📈 💡 ✍️') },
  { name: 'common.icon_groups.fitness', emojis: options('💪 🏃 🚶 🧘 🏋️ 🚴 🏊 ⚽️ 🎾 🏸') },
  { name: 'common.icon_groups.daily_life', emojis: options('💧 🥤 🍎 🥗 🥑 🥦 🍳 🥩 🥛 🫐') },
  { name: 'common.icon_groups.rest', emojis: options('😴 🌙 ☀️ ⏰ 🛏️ 🧘‍♀️ 🎮 🎵 🎧 📺') },
  { name: 'common.icon_groups.mind', emojis: options('🧠 😊 🙏 🌱 🌿 🌺 🦋 🌈 ✨ 💫') },
  { name: 'common.icon_groups.people', emojis: options('👥 💬 📞 ✉️ 🤝 🗣️ 👋 💌 🤗 💕') },
  { name: 'common.icon_groups.household', emojis: options('🧹 🧺 🧼 🧴 🪴 📦 🗑️ 🧽 👕 🧦') },
  { name: 'common.icon_groups.art', emojis: options('🎨 🎭 🎬 📷 🎹 🎸 🎯 🎲 🎮 🎪') },
  { name: 'common.icon_groups.money', emojis: options('💰 💳 📊 💹 🏦 💎 📈 🪙 💵 💸') },
  { name: 'common.icon_groups.other', emojis: options('⭐️ 🌟 🔥 ❤️ 🎉 🎁 🏆 🎖️ 🔔 📌') },
];
