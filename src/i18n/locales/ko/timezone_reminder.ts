export default {
  timezone_reminder: {
    title: '⏰ 시간대 불일치 감지됨',
    device_timezone: '기기 시간대',
    current_setting: '현재 설정',
    update_timezone: '시간대 업데이트',
    dismiss: '나중에',
    update_success: '시간대 업데이트됨',
    timezone_updated: '시간대가 {{timezone}}(으)로 업데이트되었어요',
    update_failed: '업데이트 실패',
    update_failed_desc: '시간대 설정을 업데이트할 수 없어요, 다시 시도해 주세요',
  },
};
