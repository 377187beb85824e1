export default {
  status_panel: {
    tasks_title: '今日任务',
    tasks_empty: '今天的任务都完成了 🎉',
    habits_title: '待打卡习惯',
    habits_empty: '今天都打卡完成了 ✨',
    more_items: '还有 {{count}} 项',
    task_dialog_title: '任务完成！',
    task_dialog_subtitle: '记录一下这次的心得或进展吧',
    task_dialog_placeholder: '写点什么…（可选）',
  },
};
