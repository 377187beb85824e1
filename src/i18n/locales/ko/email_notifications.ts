export default {
  email_notifications: {
    title: '이메일 알림',
    description:
      '이메일 알림만 관리합니다. 앱 내 알림에는 영향이 없습니다. 습관별 체크인 알림 이메일은 각 습관의 설정에서 관리할 수 있습니다. 모든 이메일 하단의 링크로도 한 번에 구독 취소할 수 있습니다.',
    toggle_failed: '설정 업데이트에 실패했습니다',
    hub_title: '알림 관리',
    in_app_description:
      '채팅 메시지와 푸시 알림을 관리합니다. 끄면 해당 콘텐츠가 더 이상 전송되지 않습니다(일기 자체는 계속 생성됩니다). 이메일 알림에는 영향이 없습니다.',
    section_in_app: '앱 내 알림',
    section_email: '이메일 알림',
    daily_report_push: {
      title: '매일 일기',
      description: '일기가 완성되면 채팅으로 보내고 푸시로 알려드립니다.',
    },
    subscription_report_push: {
      title: '구독 리포트',
      description: '주간 구독 요약을 채팅과 푸시로 보내드립니다.',
    },
    renewal_reminder_push: {
      title: '갱신 알림',
      description: '추적 중인 구독이 갱신되기 전에 푸시로 알려드립니다.',
    },
    daily_report: {
      title: '매일 일기 이메일',
      description: '매일의 일기를 메일함으로 보내드립니다.',
    },
    habit_inactivity: {
      title: '습관 복귀 알림',
      description: '습관이 일주일간 멈추면 부드럽게 알려드립니다.',
    },
    subscription_report: {
      title: '구독 리포트',
      description: '구독과 지출의 주간 요약입니다.',
    },
    renewal_reminder: {
      title: '갱신 알림',
      description: '추적 중인 구독이 갱신되기 전에 이메일로 알려드립니다.',
    },
    product_update: {
      title: '제품 업데이트',
      description: 'Corvanta의 새 기능을 비정기적으로 알려드립니다.',
    },
    blog_digest: {
      title: '블로그 추천 글',
      description: 'ADHD, 집중, 더 나은 삶에 관한 엄선된 글입니다.',
    },
  },
};
