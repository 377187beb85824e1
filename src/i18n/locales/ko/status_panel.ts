export default {
  status_panel: {
    tasks_title: '오늘의 할 일',
    tasks_empty: '오늘 할 일을 모두 끝냈어요 🎉',
    habits_title: '체크인할 습관',
    habits_empty: '오늘 모두 체크인했어요 ✨',
    more_items: '외 {{count}}개',
    task_dialog_title: '할 일 완료!',
    task_dialog_subtitle: '이번 소감이나 진행 상황을 남겨 보세요',
    task_dialog_placeholder: '메모를 남겨 보세요… (선택)',
  },
};
