export default {
  rituals: {
    title: '약속',
    description:
      '{{name}}와(과)의 약속입니다. 약속한 시간에 찾아오며, 끄면 해당 콘텐츠는 더 이상 생성되지 않습니다.',
    schedule_every_day: '매일 · {{times}}',
    schedule_weekdays: '{{days}} · {{times}}',
    weekday_short_1: '월',
    weekday_short_2: '화',
    weekday_short_3: '수',
    weekday_short_4: '목',
    weekday_short_5: '금',
    weekday_short_6: '토',
    weekday_short_7: '일',
    empty_custom: '{{name}}와(과) 새 약속을 만들어 보세요. 예: "매일 22:30에 하루를 돌아보게 해줘".',
    daily_report: {
      title: '매일 일기',
      description: '하루를 돌아보고 일기로 남겨드립니다.',
    },
    meal_recipe: {
      title: '식단 아이디어',
    },
    checkin: {
      title: '인사',
      summary_daily: '매일 {{times}}',
      summary_every_x_days: '{{days}}일마다 {{times}}',
      summary_weekly: '매주 {{times}}',
      edit_hint: '시간이나 말투를 바꾸고 싶다면 채팅에서 {{name}}에게 말해 보세요.',
    },
    supervision: {
      title: '작업 감독',
    },
    preset: {
      style_label: '말투',
      style_warm: '따뜻하게',
      style_professional: '프로페셔널',
      style_minimal: '간결하게',
      style_motivational: '응원하듯',
    },
  },
};
