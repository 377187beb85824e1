export default {
  notifications: {
    config_error: '설정 오류',
    missing_project_id: '앱 설정에 프로젝트 ID가 없어요, 개발자에게 문의해 주세요.',
    dev_mode_title: '개발 모드',
    dev_mode_message:
      '현재 개발 모드 푸시 토큰을 사용 중이에요, 프로덕션 환경에서 재설정이 필요할 수 있어요.',
    token_error_title: '푸시 토큰 가져오기 실패',
    token_error_message: '푸시 토큰을 가져올 수 없어요. 잠시 후 다시 시도해 주세요.',
    permission_title: '권한 필요',
    permission_message: 'AI 코치의 스마트 알림을 받으려면 Corvanta가 알림을 보낼 수 있도록 허용해야 해요.',
    save_failed: '저장 실패',
    save_failed_message: '이 기기를 저장할 수 없어요. 잠시 후 다시 시도해 주세요.',
    register_failed: '등록 실패',
    register_failed_message: '알림을 켤 수 없어요. 잠시 후 다시 시도해 주세요.',
    operation_failed: '작업 실패',
    disable_failed_message: '알림을 끌 수 없어요. 잠시 후 다시 시도해 주세요.',
    timeout_message: '네트워크 요청 시간 초과, 연결을 확인하고 다시 시도해 주세요',
  },
};
