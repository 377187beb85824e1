/**
 * Asks how far an edit or deletion of a repeating task reaches.
 */
export default {
  recurring_edit_dialog: {
    title: '是否同步修改未來所有任務？',
    yes: '是',
    no: '否',
  },
  recurring_delete_dialog: {
    title: '這是一個重複任務',
    message: '要只刪除這一次，還是把以後的也一起刪除？',
    this_only: '僅刪除本任務',
    all_future: '刪除未來所有',
  },
};
