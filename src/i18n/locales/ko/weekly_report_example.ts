export default {
  weekly_report_example: {
    days: {
      mon: '월요일',
      tue: '화요일',
      wed: '수요일',
      weekend: '주말',
    },
    summary: {
      greeting: '주간 요약이 준비되었습니다',
      what_happened: '주간 리포트를 준비하고 있습니다. 새 리포트를 생성하면 전체 분석을 볼 수 있습니다.',
      data_insight: '리포트가 생성되면 인사이트가 표시됩니다.',
      highlight_1: '이번 주 최고 집중 시간 달성',
      highlight_2: '매일 이어 간 꾸준한 루틴',
    },
    projects: {
      main: '메인 프로젝트',
      learning: '학습 계획',
    },
    daily: {
      day_1: '바빠지기 전에 작업 두 개를 끝낸 힘찬 출발',
      day_2: '이번 주 가장 긴 세션으로 깊이 집중한 하루',
      day_3: '기운이 없는 날에도 중요한 일은 한 걸음 전진',
    },
    insights: {
      pattern_title: '아침에 강한 타입',
      pattern_content: '집중이 필요한 일은 대부분 오전에 끝냈습니다.',
      strength_title: '다시 돌아오는 힘',
      strength_content: '주춤한 하루를 보낸 뒤에도 다음 날 아침 바로 다시 시작했습니다.',
    },
    data_insights: {
      top_task_1: '제안서 초안 쓰기',
      top_task_2: '디자인 검토',
      top_task_3: '3강 마치기',
    },
    next_week: {
      summary: '다음 주에는 중요한 일 두 가지와 여유 시간이 있습니다. 큰일 사이에는 숨 돌릴 틈을 남겨 두세요.',
      task_1: '제안서 보내기',
      task_2: '데모 준비',
      task_3: '여유롭게 산책하기',
      suggestion_1: '가장 어려운 일은 아침 첫 한 시간에',
      suggestion_2: '오후 한 번은 갑작스러운 일을 위해 비워 두기',
      reminder: '한 번에 한 걸음씩. 잘하고 있어요.',
    },
  },
};
