/**
 * Describes scheduled contacts as promises between the user and a named companion. The
 * weekday_short_ keys count from 1 for Monday to 7 for Sunday, unlike the Sunday-first array in
 * tasks.date_format. Selecting no weekday means daily, which schedule_every_day expresses. Two
 * limits are written into the hints: up to 6 on-the-hour times a day for presets, and up to 3
 * times for each promise in the form.
 */
export default {
  rituals: {
    title: '約束',
    description:
      'これはあなたと{{name}}の約束です。約束した時間に会いに来ます。オフにすると、その内容は生成されなくなります。',
    schedule_every_day: '毎日 · {{times}}',
    schedule_weekdays: '{{days}} · {{times}}',
    weekday_short_1: '月',
    weekday_short_2: '火',
    weekday_short_3: '水',
    weekday_short_4: '木',
    weekday_short_5: '金',
    weekday_short_6: '土',
    weekday_short_7: '日',
    empty_custom: '{{name}}と新しい約束をしましょう。例：「毎日22:30に一日のふり返りを促して」。',
    daily_report: {
      title: '毎日の日記',
    },
    meal_recipe: {
      title: '食事のアイデア',
    },
    checkin: {
      title: 'あいさつ',
      summary_daily: '毎日 {{times}}',
      summary_every_x_days: '{{days}}日ごと {{times}}',
      summary_weekly: '毎週 {{times}}',
      edit_hint: '時間や口調を変えたいときは、チャットで{{name}}に伝えてください。',
    },
    supervision: {
      title: 'タスク監督',
    },
    preset: {
      hours_hint: '1日最大6つ、正時に、あなたのタイムゾーンで届きます。',
      style_warm: 'あたたかい',
      style_professional: 'フォーマル',
      style_minimal: 'シンプル',
      style_motivational: '励まし',
    },
    form: {
      times_hint: '1つの約束につき最大3つの時間。あなたのタイムゾーンで動きます。',
      weekdays_hint: '未選択 = 毎日。',
    },
  },
};
