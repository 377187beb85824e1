/**
 * Labels task supervision, whose levels set how often progress is asked about: daily, every 3
 * hours or hourly. The _tick variants are compact versions of the same intervals, so change both
 * together.
 */
export default {
  supervision: {
    title: 'タスク監督',
    description_1:
      '先延ばしや行き詰まりを感じたとき、Corvantaが進捗を尋ね、一歩ずつタスクを完了まで伴走します。',
    intensity_low: '1日に1回',
    intensity_medium: '3時間ごと',
    intensity_high: '1時間ごと',
    intensity_low_tick: '1日/回',
    intensity_medium_tick: '3時間',
    intensity_high_tick: '1時間',
    picker_no_due: '期限なし',
    picker_due_today: '本日締切',
    picker_due_in: 'あと {{n}} 日',
    picker_overdue: '{{n}} 日超過',
  },
};
