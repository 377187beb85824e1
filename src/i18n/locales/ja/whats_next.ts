/**
 * Names the suggestion cards by type and describes three energy levels. Each level has a label and
 * a hint, with low pointing towards rest first. swipe_card only wraps the title in Japanese
 * quotation marks.
 */
export default {
  whats_next: {
    card_type_action: 'アクションカード',
    card_type_hydrate: '水分補給カード',
    card_type_rest: '休憩カード',
    card_type_exercise: '運動カード',
    card_type_meal: '食事カード',
    card_type_sleep: '睡眠カード',
    energy_hint_high: '集中作業にぴったり',
    energy_hint_medium: '軽めのタスク向き',
    energy_hint_low: 'まずは充電を',
    energy_level_high: '集中',
    energy_level_medium: 'ふつう',
    energy_level_low: '軽め',
    swipe_card: '「{{title}}」',
  },
};
