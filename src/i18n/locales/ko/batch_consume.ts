export default {
  batch_consume: {
    action_label: '일괄 소비 완료',
    item_status: {
      consumed: '{{count}}개 소비됨',
      remaining: '{{count}}개 남음',
    },
    card_title: {
      all_success: '일괄 소비 성공 ({{count}}개 항목)',
      partial_success: '부분 성공 ({{success}}/{{total}})',
      all_failed: '일괄 소비 실패 ({{count}}개 항목)',
    },
    stats: {
      success: '성공 {{count}}',
      failed: '실패 {{count}}',
      total: '전체 {{count}}',
    },
  },
};
