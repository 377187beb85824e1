export default {
  whats_next: {
    card_type_action: '行动卡',
    card_type_hydrate: '补水卡',
    card_type_rest: '休息卡',
    card_type_exercise: '运动卡',
    card_type_meal: '用餐卡',
    card_type_sleep: '睡眠卡',
    energy_title: '身体电量',
    energy_hint_high: '适合攻坚',
    energy_hint_medium: '适合处理轻松的事',
    energy_hint_low: '先给自己充充电',
    energy_level_high: '费脑',
    energy_level_medium: '适中',
    energy_level_low: '轻松',
    swipe_card: '「{{title}}」',
  },
};
