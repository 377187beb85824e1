export default {
  profile: {
    title: '내 프로필',
    menu_settings: '설정',
    menu_habits: '습관',
    menu_timezone: '시간대',
    menu_ai_memory: 'AI 메모리',
    menu_changelog: '업데이트 기록',
    achievement_focus_sessions: '집중 세션',
    join_days: 'Corvanta와 함께한 지 {{days}}일째예요',
    time_hours_minutes: '{{hours}}시간 {{minutes}}분',
    time_minutes: '{{minutes}}분',
    heatmap: {
      title: '할 일 발자취',
    },
    github: {
      title: 'GitHub 기여',
    },
    account_info: {
      title: '계정 정보',
    },
    apps: {
      title: '미니 앱',
    },
    wish: {
      title: '소원 빌기',
    },
  },
};
