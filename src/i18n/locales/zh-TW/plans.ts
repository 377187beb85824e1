/**
 * Labels plans for Taiwan; the status keys name four states from draft to archived, and task_count
 * with 4 reads 4 個任務.
 */
export default {
  plans: {
    active_plans_label: '進行中的計劃',
    task_count: '{{count}} 個任務',
    no_tasks: '暫無關聯任務',
    delete_title: '刪除計劃',
    delete_confirm: '確定要刪除這個計劃嗎？此操作無法撤銷。',
    delete_failed: '刪除計劃失敗',
    tab: {
      plan: '計劃',
      execution: '執行',
    },
    status: {
      draft: '草稿',
      active: '進行中',
      completed: '已完成',
      archived: '已歸檔',
    },
  },
};
