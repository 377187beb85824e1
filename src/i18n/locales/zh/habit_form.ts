/**
 * Words the Simplified Chinese habit form. days_unit and times_unit are bare units to follow a
 * number, and archiving has its own success text beside creating and updating.
 */
export default {
  habit_form: {
    title_new: '创建新习惯',
    habit_name_placeholder: '例如：每日阅读15分钟',
    days_unit: '天',
    daily_target_count_hint: '可选：设置每天的目标次数（如：每天喝8杯水）',
    times_unit: '次',
    tap_to_set_time: '点击设置时间',
    email_days_threshold: '未打卡天数',
    archive_habit: '归档习惯',
    errors: {
      invalid_target_days: '请输入有效的每周目标天数（1-7天）',
      save_failed: '保存失败',
      save_failed_retry: '请稍后重试',
    },
    success: {
      habit_updated: '习惯已更新',
      habit_created: '习惯已创建',
      habit_archived: '习惯已归档',
    },
  },
};
