export default {
  subscription: {
    title: '구독 관리',
    active_subscriptions: '{{count}}개 활성 구독',
    cost_converted_note: '현재 환율로 {{currency}}로 변환된 비용',
    billing_in_days: '{{days}}일 후 갱신',
    status: {
      paused: '일시 중지',
    },
    categories: {
      entertainment: '엔터테인먼트',
      productivity: '생산성',
      education: '교육',
      ai: 'AI',
      cloud: '클라우드',
      health: '건강',
      shopping: '쇼핑',
      other: '기타',
    },
    section: {
      paused: '일시중지',
    },
    actions: {
      subscription_status_updated: '구독이 {{status}}',
    },
    empty: {
      title: '구독 기록 없음',
    },
    form: {
      add_title: '구독 기록하기',
      delete_confirm_message: '「{{name}}」 구독을 삭제할까요? 이 작업은 되돌릴 수 없어요.',
    },
    reminder: {
      title: '갱신 알림',
      summary: '{{time}}에 {{days}}일 전에 알려드릴게요',
    },
    billing_cycles: {
      monthly: '월간',
      yearly: '연간',
      once: '일회성',
    },
    report_email: {
      title: '구독 리포트 이메일',
    },
    currency_names: {
      usd: '미국 달러',
      cny: '중국 위안',
      eur: '유로',
      jpy: '일본 엔',
      gbp: '영국 파운드',
      krw: '대한민국 원',
      hkd: '홍콩 달러',
    },
    per: {
      monthly: '/월',
      yearly: '/년',
      once: '일회성',
    },
    countdown: {
      days: '{{days}}일',
    },
    ai_tip: {
      title: 'AI에게 맡기기',
    },
    detail: {
      reminder_value: '{{days}}일 전 · {{time}}',
      charges: '{{count}}회 결제',
      change: '{{field}} 변경: {{from}} → {{to}}',
      ends_ahead: '{{date}}에 서비스 종료',
      event: {
        started: '{{name}} 구독 시작',
        purchased: '{{name}} 구매',
        created: '기록 추가',
        paused: '{{name}} 구독 해지',
        resumed: '{{name}} 다시 구독',
        ended: '{{name}} 구독이 종료되었어요',
      },
      fields: {
        name: '이름',
        price: '가격',
        currency: '통화',
        billingCycle: '주기',
        startDate: '시작일',
        category: '카테고리',
        notes: '메모',
      },
      cancel_sheet: {
        title: '{{name}} 해지',
        hint: '{{date}} 이전 요금은 지출로, 이후 갱신분은 아낀 금액으로 계산돼요.',
      },
    },
    stats: {
      title: '지출 통계',
      window: '최근 {{count}}개월',
    },
  },
};
