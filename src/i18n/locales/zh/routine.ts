export default {
  routine: {
    title: '每日流程',
    duration: {
      min: '{{count}}分钟',
      hour: '{{count}}小时',
      hour_min: '{{hours}}小时{{mins}}分钟',
    },
    progress: {
      weekday_greeting: {
        '0': '周日好！',
        '1': '周一好！',
        '2': '周二好！',
        '3': '周三好！',
        '4': '周四好！',
        '5': '周五好！',
        '6': '周六好！',
      },
    },
    item_types: {
      anchor: '时间锚点',
      task: '任务',
      habit: '习惯',
      fridge: '冰箱提醒',
      cabinet: '补货提醒',
      custom: '自定义',
      medication: '吃药',
    },
    builder: {
      duration: '时长（分钟）',
    },
    template: {
      title: '我的日常作息',
      default_template_name: '我的日常',
      preset_wake_up: '起床',
      preset_breakfast: '早餐',
      preset_lunch: '午餐',
      preset_dinner: '晚餐',
      preset_sleep: '睡觉',
      preset_work_start: '开始工作',
      preset_work_end: '下班',
    },
  },
};
