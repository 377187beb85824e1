/**
 * Labels the daily routine, its item types, greetings and preset activities. Durations have three
 * forms: 45 minutes gives "45分鐘", a full hour "1小時", and 90 minutes, split into 1 and 30,
 * "1小時30分鐘". Greeting keys count from "0" for Sunday to "6" for Saturday.
 */
export default {
  routine: {
    title: '每日流程',
    duration: {
      min: '{{count}}分鐘',
      hour: '{{count}}小時',
      hour_min: '{{hours}}小時{{mins}}分鐘',
    },
    progress: {
      weekday_greeting: {
        '0': '週日好！',
        '1': '週一好！',
        '2': '週二好！',
        '3': '週三好！',
        '4': '週四好！',
        '5': '週五好！',
        '6': '週六好！',
      },
    },
    item_types: {
      anchor: '時間錨點',
      task: '任務',
      habit: '習慣',
      fridge: '冰箱提醒',
      cabinet: '補貨提醒',
      custom: '自訂',
      medication: '吃藥',
    },
    builder: {
      duration: '時長（分鐘）',
    },
    template: {
      title: '我的日常作息',
      default_template_name: '我的日常',
      preset_wake_up: '起床',
      preset_breakfast: '早餐',
      preset_lunch: '午餐',
      preset_dinner: '晚餐',
      preset_sleep: '睡覺',
      preset_work_start: '開始工作',
      preset_work_end: '下班',
    },
  },
};
