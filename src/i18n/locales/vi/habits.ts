/**
 * Holds Vietnamese text for the habit list, check-in, history, detail and archive views. Detail
 * weekdays are keyed '0' to '6' starting with Sunday, the numbering of JavaScript's `getDay()`: 0
 * gives "CN" and 1 gives "T2". This differs from a Monday-first list, so an index from one cannot
 * be used with the other. `week_label` adds no padding, so year 2025 and week 3 give "2025-Tuần3".
 * `check_in_with_count` shows progress, for instance "Điểm danh (1/3)".
 */
export default {
  habits: {
    title: 'Thói Quen Của Tôi',
    empty_title: 'Chưa có thói quen',
    empty_subtitle: 'Nhấn nút "+" ở góc trên bên phải để tạo thói quen đầu tiên!',
    checkin_dialog: {
      title: 'Điểm danh xong! 🎉',
    },
    history: {
      total: 'Tổng {{count}} lần',
    },
    sections: {
      todo_today: 'Cần Làm',
      checked_today: 'Đã Xong',
    },
    detail: {
      title: 'Chi Tiết Thói Quen',
      weekly_habit: '{{days}} ngày mỗi tuần',
      check_in: 'Điểm danh',
      check_in_with_count: 'Điểm danh ({{count}}/{{target}})',
      week_label: '{{year}}-Tuần{{week}}',
      checkin_count: '{{count}} ngày điểm danh',
      month_format: '{{month}} {{year}}',
      weekdays: {
        '0': 'CN',
        '1': 'T2',
        '2': 'T3',
        '3': 'T4',
        '4': 'T5',
        '5': 'T6',
        '6': 'T7',
      },
    },
    archived: {
      title: 'Thói quen đã lưu trữ',
      view_link: 'Xem mục lưu trữ ({{count}})',
    },
  },
};
