/**
 * Labels the daily routine, its item types and its template presets. Durations have three forms so
 * that a zero part can be left out: 45 minutes uses min, 120 uses hour with 2, and 90 uses
 * hour_min as "1時間30分". The minutes placeholder there is mins, whereas the profile text uses
 * minutes.
 */
export default {
  routine: {
    title: 'デイリールーティン',
    duration: {
      min: '{{count}}分',
      hour: '{{count}}時間',
      hour_min: '{{hours}}時間{{mins}}分',
    },
    item_types: {
      anchor: 'アンカー',
      task: 'タスク',
      habit: '習慣',
      fridge: '冷蔵庫',
      cabinet: '在庫',
      custom: 'カスタム',
      medication: '服薬',
    },
    builder: {
      duration: '時間（分）',
    },
    template: {
      title: '一日のスケジュール',
      default_template_name: 'マイデイリールーティン',
      preset_wake_up: '起床',
      preset_breakfast: '朝食',
      preset_lunch: '昼食',
      preset_dinner: '夕食',
      preset_sleep: '就寝',
      preset_work_start: '勤務開始',
      preset_work_end: '勤務終了',
    },
  },
};
