export default {
  recurring_edit_dialog: {
    title: '향후 할 일을 업데이트할까요?',
    yes: '예',
    no: '아니오',
  },
  recurring_delete_dialog: {
    title: '반복 할 일입니다',
    message: '이번 한 번만 삭제할까요, 아니면 이후 모든 할 일도 삭제할까요?',
    this_only: '이 할 일만 삭제',
    all_future: '이후 모든 할 일 삭제',
  },
};
