/**
 * Names suggestion cards and energy levels for Taiwan. Hints and levels share high, medium and
 * low, but hints advise the person while levels describe effort.
 */
export default {
  whats_next: {
    card_type_action: '行動卡',
    card_type_hydrate: '補水卡',
    card_type_rest: '休息卡',
    card_type_exercise: '運動卡',
    card_type_meal: '用餐卡',
    card_type_sleep: '睡眠卡',
    energy_title: '身體電量',
    energy_hint_high: '適合攻堅',
    energy_hint_medium: '適合處理輕鬆的事',
    energy_hint_low: '先幫自己充充電',
    energy_level_high: '燒腦',
    energy_level_medium: '適中',
    energy_level_low: '輕鬆',
    swipe_card: '「{{title}}」',
  },
};
