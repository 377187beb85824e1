export default {
  companion: {
    title: '동반자 모습',
    personality: {
      title: '성격',
    },
    stickers: {
      title: '맞춤 스티커',
    },
    ai_profile: {
      title: '프로필 상세',
    },
  },
};
