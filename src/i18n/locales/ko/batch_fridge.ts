export default {
  batch_fridge: {
    action_label: '일괄 추가 완료',
    item_status: {
      merged: '병합됨',
    },
    card_title: {
      all_success: '일괄 추가 성공 ({{count}}개 항목)',
      partial_success: '부분 성공 ({{success}}/{{total}})',
      all_failed: '일괄 추가 실패 ({{count}}개 항목)',
    },
    stats: {
      success: '성공 {{count}}',
      failed: '실패 {{count}}',
      total: '전체 {{count}}',
    },
  },
};
