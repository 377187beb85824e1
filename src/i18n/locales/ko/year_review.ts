export default {
  year_review: {
    title: '연간 리뷰',
    banner_subtitle: '{{year}}년 여정을 확인하세요',
    share_title: '나의 {{year}}년 리뷰',
    cover: {
      greeting: '안녕하세요, {{nickname}}',
      subtitle: '이것이 당신의 {{year}}년이에요',
    },
    focus: {
      title: '집중 프로필',
    },
    execution: {
      title: 'AI 분해',
      time_saved: '약 {{hours}}시간의 결정 피로 절약',
    },
    conversation: {
      title: '대화 트레일',
    },
    life: {
      title: '라이프 관리',
      adhd_tax_source: '{{count}}개 일시 중지된 구독에서',
    },
    summary: {
      title: '당신의 타이틀',
      closing: '집중하고, 한계를 계속 밀어붙이세요. {{year}}년에 만나요!',
    },
    titles: {
      focus_master: '집중 마스터',
      task_crusher: '할 일 분쇄기',
      habit_warrior: '습관 전사',
      conversation_pioneer: '대화 개척자',
      life_organizer: '라이프 오거나이저',
      voice_pioneer: '음성 개척자',
      decompose_expert: '분해 전문가',
      rising_star: '떠오르는 별',
    },
  },
};
