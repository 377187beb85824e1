/**
 * Holds the Vietnamese labels for the AI pages list, its sections, cards and empty or failed
 * states. Purposes and statuses are looked up by key. Some keys share a wording but stay separate,
 * so a section heading can change without its badge. Used 3 of limit 10 reads "3/10 trang".
 */
export default {
  pages: {
    title: 'Trang AI',
    limit: '{{used}}/{{limit}} trang',
    empty_title: 'Chưa có trang nào',
    empty_body:
      'Khi bạn bàn một kế hoạch hay ý tưởng trong chat, Corvanta có thể giữ lại ở đây thành một trang.',
    load_failed: 'Không tải được các trang của bạn',
    retry: 'Thử lại',
    section_tracked: 'Đang theo dõi',
    section_all: 'Tất cả các trang',
    section_archived: 'Đã lưu trữ',
    tracked: 'Đang theo dõi',
    progress: 'Xong {{completed}}/{{total}}',
    next_review: 'Lần xem lại tiếp theo: {{time}}',
    card_created: 'Đã tạo trang',
    card_updated: 'Đã cập nhật trang',
    purpose: {
      note: 'Ghi chú',
      idea: 'Ý tưởng',
      plan: 'Kế hoạch',
      project_doc: 'Tài liệu dự án',
    },
    status: {
      draft: 'Nháp',
      active: 'Đang hoạt động',
      completed: 'Đã hoàn thành',
      archived: 'Đã lưu trữ',
    },
  },
};
