/**
 * Words the task breakdown card; continue_progress puts the total before the finished count.
 */
export default {
  task_breakdown: {
    title: 'タスク分解',
    decomposed_count: '{{count}}つの実行可能なステップに分解しました',
    target_label: 'ターゲット',
    breakdown_label: 'ステップ',
    continue_progress: '{{total}} ステップ中 {{done}} 完了',
  },
};
