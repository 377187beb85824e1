export default {
  weekly_report: {
    title: '주간 리포트',
    loading: '리포트 로딩 중...',
    week: {
      this_week: '이번 주',
      last_week: '지난 주',
      weeks_ago: '{{count}}주 전',
    },
    empty: {
      title: '주간 리포트 없음',
      subtitle: '아래를 탭하여 이번 주 AI 리포트 생성',
      no_category_data: '카테고리 데이터 없음',
      no_task_data: '작업 데이터 없음',
    },
    action: {
      generate: '리포트 생성',
      regenerate: '다시 생성',
      regenerating: '생성 중...',
    },
    fallback: {
      label: '예시',
    },
    section: {
      overview: 'Corvanta의 메시지',
      data_insights: '데이터 인사이트',
      daily_recap: '일일 요약',
      ai_insights: 'AI 인사이트',
      next_week: '다음 주 계획',
    },
    mood: {
      up: '좋음',
      steady: '안정',
      down: '저조',
    },
    daily: {
      focus_time: '집중 {{value}}',
      tasks_done: '작업 {{value}}',
      chat_messages: '채팅 {{value}}',
      habit_checkins: '습관 {{value}}',
    },
    stats: {
      focus: '집중 시간',
      tasks: '작업',
      habits: '습관',
    },
    top_task: {
      meta: '{{time}} · {{completions}}회',
    },
    footer: {
      generated_at: 'Corvanta AI가 정성껏 작성 · {{date}}',
    },
    error: {
      load_failed: '주간 리포트 로드 실패',
      no_activity: '이번 주 활동이 충분하지 않습니다',
      generate_failed: '주간 리포트 생성 실패',
      regenerate_failed: '주간 리포트 재생성 실패',
    },
    subsection: {
      category_stats: '카테고리 통계',
      top_tasks: '상위 작업',
      schedule: '일정',
      goals: '목표',
      suggestions: '제안',
    },
  },
};
