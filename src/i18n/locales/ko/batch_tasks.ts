export default {
  batch_tasks: {
    action_label: '일괄 할 일',
    card_title: {
      all_failed: '생성 실패 ({{count}}개 할 일)',
      partial_success: '{{success}}/{{total}}개 할 일 생성됨',
      all_success: '{{count}}개 할 일 생성됨',
      all_edit_failed: '편집 실패 ({{count}}개)',
      partial_edit_success: '{{success}}/{{total}}개 작업 편집됨',
      all_edit_success: '{{count}}개 작업 편집됨',
    },
    stats: {
      success: '성공 {{count}}',
      failed: '실패 {{count}}',
      total: '전체 {{count}}',
    },
  },
};
