/**
 * Words today's tasks and habits; more_items reports the remainder, so count 3 reads 還有 3 項.
 */
export default {
  status_panel: {
    tasks_title: '今日任務',
    tasks_empty: '今天的任務都完成了 🎉',
    habits_title: '待打卡習慣',
    habits_empty: '今天都打卡完成了 ✨',
    more_items: '還有 {{count}} 項',
    task_dialog_title: '任務完成！',
    task_dialog_subtitle: '記錄一下這次的心得或進展吧',
    task_dialog_placeholder: '寫點什麼…（可選）',
  },
};
