/**
 * Exports two dialogs that ask whether an edit or deletion reaches future occurrences of a
 * recurring task.
 */
export default {
  recurring_edit_dialog: {
    title: '今後のタスクも更新しますか？',
    yes: 'はい',
    no: 'いいえ',
  },
  recurring_delete_dialog: {
    title: 'これは繰り返しタスクです',
    message: '今回だけ削除しますか？それとも今後の分もすべて削除しますか？',
    this_only: 'このタスクのみ削除',
    all_future: '今後のタスクをすべて削除',
  },
};
