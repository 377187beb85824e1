/**
 * Words the habit form for Taiwan. The weekly target error states a range of 1 to 7 days, whereas
 * the daily count hint marks that field optional.
 */
export default {
  habit_form: {
    title_new: '建立新習慣',
    habit_name_placeholder: '例如：每日閱讀15分鐘',
    days_unit: '天',
    daily_target_count_hint: '可選：設定每天的目標次數（如：每天喝8杯水）',
    times_unit: '次',
    tap_to_set_time: '點選設定時間',
    email_days_threshold: '未打卡天數',
    archive_habit: '封存習慣',
    errors: {
      invalid_target_days: '請輸入有效的每週目標天數（1-7天）',
      save_failed: '儲存失敗',
      save_failed_retry: '請稍後重試',
    },
    success: {
      habit_updated: '習慣已更新',
      habit_created: '習慣已建立',
      habit_archived: '習慣已封存',
    },
  },
};
