export default {
  recurring_edit_dialog: {
    title: '是否同步修改未来所有任务？',
    yes: '是',
    no: '否',
  },
  recurring_delete_dialog: {
    title: '这是一个重复任务',
    message: '要只删除这一次，还是把以后的也一起删除？',
    this_only: '仅删除本任务',
    all_future: '删除未来所有',
  },
};
