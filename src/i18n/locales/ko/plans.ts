export default {
  plans: {
    active_plans_label: '진행 중인 계획',
    task_count: '{{count}}개 작업',
    no_tasks: '연결된 작업이 없습니다',
    delete_title: '계획 삭제',
    delete_confirm: '이 계획을 삭제하시겠습니까? 이 작업은 취소할 수 없습니다.',
    delete_failed: '계획 삭제 실패',
    tab: {
      plan: '계획',
      execution: '실행',
    },
    status: {
      draft: '초안',
      active: '진행 중',
      completed: '완료',
      archived: '보관됨',
    },
  },
};
