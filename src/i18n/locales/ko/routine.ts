export default {
  routine: {
    title: '데일리 루틴',
    duration: {
      min: '{{count}}분',
      hour: '{{count}}시간',
      hour_min: '{{hours}}시간 {{mins}}분',
    },
    template: {
      title: '나의 하루 일정',
      preset_wake_up: '기상',
      preset_breakfast: '아침 식사',
      preset_lunch: '점심 식사',
      preset_dinner: '저녁 식사',
      preset_sleep: '취침',
      preset_work_start: '출근',
      preset_work_end: '퇴근',
    },
  },
};
