/**
 * Explains the custom day start in Simplified Chinese. With a 03:00 start, work at 01:00 still
 * counts towards the previous day, which affects task filtering, daily reports and habit
 * check-ins.
 */
export default {
  day_start: {
    title: '每日起点',
    what_is_this: '这是什么？',
    description:
      '自定义您的"一天"从什么时间开始。对于晚睡的用户，可以设置凌晨3点作为新一天的开始，这样凌晨3点到次日凌晨3点算作同一天，用于任务筛选和日报生成。',
    select_time: '选择新一天的开始时间',
    current_setting: '当前设置',
    preview_text: '新的一天将从 {{startTime}} 开始，到次日 {{startTime}} 结束',
    use_cases_title: '使用场景',
    use_case_1: '任务筛选：查看"今日任务"时，会根据您设置的起点时间来判断',
    use_case_2: '日报生成：每日总结会统计从起点时间开始的所有任务',
    use_case_3: '习惯打卡：习惯的"每日"周期也会遵循这个起点设置',
    save_success: '设置成功',
    save_success_desc: '每日起点已更新为 {{time}}',
    save_failed: '设置失败',
    save_failed_desc: '无法保存每日起点设置，请稍后重试',
  },
};
