export default {
  ai_memory: {
    title: 'Bộ Nhớ AI',
    description:
      'AI tự động trích xuất thông tin quan trọng từ báo cáo hàng ngày của bạn để giúp Corvanta hiểu bạn tốt hơn và cung cấp gợi ý và hỗ trợ cá nhân hóa.',
    total_memories: '{{count}} ký ức',
    source_date: 'Được ghi lại vào',
    tab_profile: 'Hồ Sơ Của Tôi',
    tab_memory: 'Bộ Nhớ AI',
    tab_chat_history: 'Lịch Sử Chat',
    chat_history_total: '{{count}} tin nhắn',
    chat_history_end: 'Đã tải hết',
    chat_history_ai: 'AI',
    chat_history_showing: 'Đang hiển thị {{showing}} / {{total}}',
    chat_history_cached: '{{cached}} được lưu cục bộ',
    chat_date_clear: 'Xóa',
    chat_history_filtered: 'Tìm thấy {{count}} kết quả',
  },
};
