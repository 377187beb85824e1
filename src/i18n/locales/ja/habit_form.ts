/**
 * Labels the habit creation form. The weekly target error states an inclusive range of 1 to 7
 * days.
 */
export default {
  habit_form: {
    title_new: '新しい習慣を作成',
    habit_name_placeholder: '例：毎日15分読書',
    days_unit: '日',
    daily_target_count_hint: 'オプション：1日あたりの目標回数を設定（例：水を8杯飲む）',
    times_unit: '回',
    errors: {
      invalid_target_days: '有効な週間目標日数を入力してください（1-7日）',
    },
  },
};
