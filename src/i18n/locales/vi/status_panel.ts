/**
 * Labels today's tasks and due habits in Vietnamese, plus the completion note dialog. The overflow
 * count means items remaining: 3 gives "Còn 3 mục".
 */
export default {
  status_panel: {
    tasks_title: 'Nhiệm vụ hôm nay',
    tasks_empty: 'Hôm nay đã xong hết 🎉',
    habits_title: 'Thói quen cần điểm danh',
    habits_empty: 'Hôm nay đã điểm danh đủ ✨',
    more_items: 'Còn {{count}} mục',
    task_dialog_title: 'Đã xong nhiệm vụ!',
    task_dialog_subtitle: 'Ghi lại cảm nhận hoặc tiến triển lần này nhé',
    task_dialog_placeholder: 'Viết gì đó… (không bắt buộc)',
  },
};
