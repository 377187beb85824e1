/**
 * Holds the Vietnamese wording for connecting a calendar, choosing a destination, syncing tasks as
 * events and clearing synced data. The sync summary needs all five counters at once: with 0, 5, 2,
 * 1 and 3 it reads "Đã nhập 0, đã xuất 5, đã cập nhật 2, đã xóa 1, đã bỏ qua 3". The number of
 * failed items has its own string and is not part of that summary. Both clear-data texts tell the
 * user that events are deleted and the sync state is reset, so they need to stay in step with what
 * clearing really does.
 */
export default {
  calendar_sync: {
    title: 'Đồng bộ lịch',
    provider_apple: 'Lịch Apple',
    provider_google: 'Google Lịch',
    connect_google: 'Kết nối Google Lịch',
    google_connected: 'Đã kết nối Google Lịch',
    google_connect_failed: 'Không thể kết nối Google Lịch',
    hero_desc:
      'Theo mặc định, các công việc có lịch trong Corvanta được đồng bộ vào một lịch riêng. Bạn vẫn có bộ lọc nâng cao nếu cần kiểm soát kỹ hơn.',
    permission_desc:
      'Cho phép Corvanta truy cập lịch để đồng bộ công việc thành sự kiện. Công việc của bạn sẽ hiện trong lịch hệ thống.',
    destination_desc: 'Nên dùng một lịch Corvanta riêng để tách công việc đã đồng bộ khỏi sự kiện cá nhân.',
    direction_to_calendar: 'Corvanta → Lịch (một chiều)',
    time_range_week: '7 ngày',
    time_range_month: '30 ngày',
    priority_high_urgent: 'Cao + Khẩn cấp',
    create_dedicated: 'Tạo lịch Corvanta',
    create_dedicated_desc: 'Tạo một lịch riêng cho công việc Corvanta',
    calendar_created: 'Đã tạo lịch Corvanta',
    dedicated_calendar_auto_created: 'Đã tạo và chọn lịch Corvanta',
    sync_success_detail:
      'Đã nhập {{imported}}, đã xuất {{exported}}, đã cập nhật {{updated}}, đã xóa {{deleted}}, đã bỏ qua {{skipped}}',
    sync_failed_items: 'Số mục chưa đồng bộ được: {{count}}',
    clear_data_desc: 'Xóa mọi sự kiện Corvanta đã đồng bộ khỏi lịch đã chọn và đặt lại trạng thái đồng bộ.',
    clear_data_confirm_message:
      'Mọi sự kiện do Corvanta tạo sẽ bị xóa và trạng thái đồng bộ sẽ được đặt lại.',
  },
};
