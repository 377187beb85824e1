export default {
  change_email: {
    description_title: '이메일 주소 변경',
    description:
      '이메일을 변경하면 먼저 현재 이메일로 확인 메일이 발송되고, 확인 후 새 이메일로 인증 메일이 발송돼요.',
    description_unverified: '현재 이메일이 인증되지 않았어요. 새 이메일로 바로 변경할 수 있어요.',
    new_email: '새 이메일 주소',
    security_notice_title: '보안 안내',
    security_notice:
      '보안을 위해 이메일 변경은 이중 인증이 필요해요: 먼저 현재 이메일로 확인하고, 그 다음 새 이메일을 인증해요. 두 이메일 모두 접근 가능한지 확인해 주세요.',
    security_notice_unverified:
      '변경 후 새 이메일로 인증 메일을 보내드려요. 새 이메일에 접근할 수 있는지 확인해 주세요.',
    success_title: '요청이 전송됐어요',
    success_title_unverified: '변경 완료',
    success_message: '현재 이메일에서 확인 링크를 확인해 주세요. 확인 후 새 이메일로 인증 메일이 발송돼요.',
    success_message_unverified: '이메일이 업데이트되었어요. 새 이메일의 인증 메일을 확인해 주세요.',
    current_email: '현재 이메일',
    error: {
      invalid_email: '유효한 이메일 주소를 입력해 주세요',
      same_email: '새 이메일은 현재 이메일과 달라야 해요',
      email_exists: '이 이메일은 이미 다른 계정에서 사용 중이에요',
      failed: '이메일 변경에 실패했어요. 다시 시도해 주세요.',
    },
  },
};
