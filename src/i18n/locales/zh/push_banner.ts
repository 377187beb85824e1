export default {
  push_banner: {
    message: '开启推送通知，任务和专注都会准时提醒你',
  },
};
