export default {
  smart_reminders: {
    title: '기기 관리',
    description:
      '여기에서 모든 등록된 기기를 볼 수 있어요. 알림이 전송되면 모든 활성화된 기기로 전달되어 중요한 알림을 절대 놓치지 않아요.',
    add_device_hint: '새 기기를 추가하려면 해당 기기에서 Corvanta에 로그인하고 알림을 활성화하세요.',
    android_permission_hint:
      "'활성화'를 눌러도 반응이 없으면 휴대폰 설정 → 앱 → Corvanta에서 알림 권한을 직접 켜주세요.",
    footnote:
      '알림은 켜져 있는 모든 기기로 전송됩니다. 기기를 추가하려면 해당 기기에서 Corvanta에 로그인한 뒤 알림을 켜세요.',
    this_device: '이 기기',
    no_devices: '아직 등록된 기기가 없어요',
    status_enabled: '알림 활성화됨',
    status_disabled: '알림 비활성화됨',
    status_not_registered: '알림 활성화 안 됨',
    enable: '활성화',
    toggle_success: '기기 알림 상태가 업데이트되었어요',
    toggle_failed: '기기 상태 업데이트 실패',
    tips_title: '팁',
    tip_1: '알림이 활성화되면 AI 코치가 할 일 마감 전에 능동적으로 알려줄 거예요',
    tip_2: '다른 기기에 영향을 주지 않고 어떤 기기든 알림을 삭제할 수 있어요',
    tip_3: '기기를 삭제하면 알림이 중지되며, 필요하면 다시 추가할 수 있어요',
    current_device: '현재 기기',
    current: '현재',
    all_devices: '모든 기기',
    platforms: {
      ios: 'iPhone',
      android: 'Android',
      web: '웹 브라우저',
    },
  },
};
