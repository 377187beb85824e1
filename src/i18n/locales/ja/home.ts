/**
 * Provides home screen text: greetings by time of day, shortcuts, four priority labels and the
 * dialog about switching to Pro mode. The priorities are bare words here, whereas tasks.priority
 * spells out the prefix for the lower three.
 */
export default {
  home: {
    greeting_morning: 'おはようございます',
    greeting_afternoon: 'こんにちは',
    greeting_evening: 'こんばんは',
    whats_next: '次にやること',
    breakdown: 'タスク分解',
    quick_thought: 'アイデアメモ',
    priority_urgent: '緊急',
    priority_high: '高',
    priority_medium: '中',
    priority_low: '低',
    pro_mode_dialog_title: 'Pro モードに切り替えます',
    pro_mode_dialog_dismiss: '今後は表示しない',
    pro_mode_dialog_confirm: 'わかりました',
  },
};
