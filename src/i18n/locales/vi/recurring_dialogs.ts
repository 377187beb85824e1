/**
 * Words the Vietnamese choices for repeating tasks: whether an edit reaches future ones, and how
 * far deletion goes.
 */
export default {
  recurring_edit_dialog: {
    title: 'Cập nhật các nhiệm vụ tương lai?',
    yes: 'Có',
    no: 'Không',
  },
  recurring_delete_dialog: {
    title: 'Đây là nhiệm vụ lặp lại',
    message: 'Chỉ xóa lần này, hay xóa cả tất cả các lần sau?',
    this_only: 'Chỉ xóa nhiệm vụ này',
    all_future: 'Xóa tất cả các lần sau',
  },
};
