export default {
  chat_responses: {
    habit: {
      checked_in: '체크인됨',
      already_checked_in: '이미 완료',
      today_completed: '오늘 완료',
      pending: '대기 중',
      completed: '완료됨',
      frequency: {
        daily: '매일',
        weekly: '매주',
      },
    },
    daily_report: {
      title: '오늘의 일기',
      view_report: '리포트 보기',
    },
    weekly_report: {
      title: '주간 리포트',
      view_report: '주간 리포트 보기',
    },
    routine_flow: {
      title: '오늘의 루틴',
      view_routine: '루틴 보기',
    },
    focus: {
      title: '집중',
      focusing: '집중 중',
      paused: '일시정지됨',
      ended: '종료됨',
      pomodoro: '뽀모도로',
      countup: '카운트업',
    },
  },
};
