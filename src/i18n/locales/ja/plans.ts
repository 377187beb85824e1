/**
 * Labels the plan screens: list, deletion, two tabs and four states from draft to archived. The
 * delete confirmation says the action cannot be undone, so it should stay in line with how
 * deletion behaves.
 */
export default {
  plans: {
    active_plans_label: '進行中のプラン',
    task_count: '{{count}} タスク',
    no_tasks: 'リンクされたタスクはありません',
    delete_title: 'プランを削除',
    delete_confirm: 'このプランを削除してもよろしいですか？この操作は元に戻せません。',
    delete_failed: 'プランの削除に失敗しました',
    tab: {
      plan: 'プラン',
      execution: '実行',
    },
    status: {
      draft: '下書き',
      active: '進行中',
      completed: '完了',
      archived: 'アーカイブ済み',
    },
  },
};
