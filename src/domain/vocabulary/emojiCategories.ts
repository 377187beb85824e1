import { getIconFromEmoji } from './emojiVocabulary';

export interface EmojiOption {
  emoji: string;
  /** The name that records store for it. */
  icon: string;
}

export interface EmojiCategory {
  /** Shown as it stands, in every language. */
  name: string;
  emojis: readonly EmojiOption[];
}

function options(emojis: string): readonly EmojiOption[] {
  return emojis.split(' ').map((emoji) => ({ emoji, icon: getIconFromEmoji(emoji) }));
}

export const QUICK_EMOJIS = options('📚 💪 🧘 💧 🌙 ☀️ 🍎 ⭐️');

export const EMOJI_CATEGORIES: readonly EmojiCategory[] = [
  { name: '学习与工作', emojis: options('📚 ✏️ 📝 💻 📱 🎯 📊 📈 💡 ✍️') },
  { name: '健康与运动', emojis: options('💪 🏃 🚶 🧘 🏋️ 🚴 🏊 ⚽️ 🎾 🏸') },
  { name: '生活习惯', emojis: options('💧 🥤 🍎 🥗 🥑 🥦 🍳 🥩 🥛 🫐') },
  { name: '休息与放松', emojis: options('😴 🌙 ☀️ ⏰ 🛏️ 🧘‍♀️ 🎮 🎵 🎧 📺') },
  { name: '心理健康', emojis: options('🧠 😊 🙏 🌱 🌿 🌺 🦋 🌈 ✨ 💫') },
  { name: '社交与沟通', emojis: options('👥 💬 📞 ✉️ 🤝 🗣️ 👋 💌 🤗 💕') },
  { name: '家务与整理', emojis: options('🧹 🧺 🧼 🧴 🪴 📦 🗑️ 🧽 👕 🧦') },
  { name: '创意与艺术', emojis: options('🎨 🎭 🎬 📷 🎹 🎸 🎯 🎲 🎮 🎪') },
  { name: '财务与规划', emojis: options('💰 💳 📊 💹 🏦 💎 📈 🪙 💵 💸') },
  { name: '其他', emojis: options('⭐️ 🌟 🔥 ❤️ 🎉 🎁 🏆 🎖️ 🔔 📌') },
];
