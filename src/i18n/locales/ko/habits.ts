export default {
  habits: {
    title: '내 습관',
    checkin_success: '체크인 성공!',
    checkin_dialog: {
      title: '체크인 완료! 🎉',
    },
    history: {
      title: '체크인 기록',
      total: '총 {{count}}회',
    },
    backfill_dialog: {
      title: '지난 체크인 추가',
    },
    detail: {
      title: '습관 상세',
      weekly_habit: '주 {{days}}일',
      check_in_with_count: '체크인 ({{count}}/{{target}})',
      week_label: '{{year}}-{{week}}주차',
      checkin_count: '{{count}}일 체크인',
      month_format: '{{year}}년 {{month}}',
      stats: {
        current_streak: '현재 연속 일수',
      },
      weekdays: {
        '0': '일',
        '1': '월',
        '2': '화',
        '3': '수',
        '4': '목',
        '5': '금',
        '6': '토',
      },
    },
    archived: {
      title: '보관한 습관',
      view_link: '보관함 보기 ({{count}})',
    },
  },
};
