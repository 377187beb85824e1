/**
 * Titles the sections of the companion screen: appearance, personality, stickers and profile.
 */
export default {
  companion: {
    title: 'パートナーの見た目',
    personality: {
      title: '性格',
    },
    stickers: {
      title: 'オリジナルスタンプ',
    },
    ai_profile: {
      title: 'プロフィール詳細',
    },
  },
};
