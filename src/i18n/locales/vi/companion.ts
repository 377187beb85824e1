/**
 * Titles the companion screens in Vietnamese: appearance, personality, custom stickers and profile
 * details.
 */
export default {
  companion: {
    title: 'Diện mạo bạn đồng hành',
    personality: {
      title: 'Tính cách',
    },
    stickers: {
      title: 'Nhãn dán tùy chỉnh',
    },
    ai_profile: {
      title: 'Chi tiết hồ sơ',
    },
  },
};
