export default {
  rituals: {
    title: '约定',
    description: '这些是你和 {{name}} 的约定。TA 会在约定的时间来找你；关掉某项约定，对应的内容就不再生成。',
    schedule_every_day: '每天 · {{times}}',
    schedule_weekdays: '{{days}} · {{times}}',
    weekday_short_1: '周一',
    weekday_short_2: '周二',
    weekday_short_3: '周三',
    weekday_short_4: '周四',
    weekday_short_5: '周五',
    weekday_short_6: '周六',
    weekday_short_7: '周日',
    empty_custom: '和 {{name}} 立一条新约定，比如「每天 22:30 提醒我复盘今天」。',
    daily_report: {
      title: '每日日记',
    },
    meal_recipe: {
      title: '食谱推荐',
      description: '饭点前 1 小时来给你支招吃什么。',
    },
    checkin: {
      title: '问候',
      summary_daily: '每天 {{times}}',
      summary_every_x_days: '每 {{days}} 天 {{times}}',
      summary_weekly: '每周 {{times}}',
      edit_hint: '想调整问候的时间或语气？在聊天里直接告诉 {{name}} 就行。',
    },
    preset: {
      hours_hint: '每天最多 6 个整点时间，按你的时区触发。',
      style_warm: '温暖',
      style_professional: '专业',
      style_minimal: '简洁',
      style_motivational: '鼓励',
      push_channel: '应用内通知',
      daily_report_instruction_placeholder:
        '告诉 TA 你想要什么样的日记，比如：多写写情绪变化，少列流水账，结尾给我一句明天的小建议。',
      meal_recipe_instruction_placeholder:
        '告诉 TA 你的口味和忌口，比如：少辣、不吃香菜，晚餐想清淡点，做两人份。',
      checkin_instruction_placeholder:
        '告诉 TA 问候时聊什么，比如：早上帮我确认今天最重要的一件事，晚上就随便聊聊天。',
    },
    form: {
      times_hint: '每条约定最多 3 个时间点，按你的时区触发。',
      weekdays_hint: '不选 = 每天。',
    },
  },
};
