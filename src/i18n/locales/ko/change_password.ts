export default {
  change_password: {
    description_title: '비밀번호 보안',
    description:
      '계정을 보호하기 위해 정기적으로 비밀번호를 변경하는 것이 좋아요. 새 비밀번호는 최소 8자 이상이어야 해요.',
    current_password_placeholder: '현재 비밀번호 입력',
    new_password_placeholder: '새 비밀번호 입력 (최소 8자)',
    confirm_password: '새 비밀번호 확인',
    confirm_password_placeholder: '새 비밀번호 다시 입력',
    requirements_title: '비밀번호 요구사항',
    requirement_length: '최소 8자 이상',
    requirement_longest: '최대 128자',
    requirement_match: '비밀번호 일치',
    success: '비밀번호가 변경됐어요',
    current_password: '현재 비밀번호',
    new_password: '새 비밀번호',
    error: {
      mismatch: '비밀번호가 일치하지 않아요',
      too_short: '비밀번호는 최소 8자 이상이어야 해요',
      wrong_current: '현재 비밀번호가 올바르지 않아요',
      failed: '비밀번호 변경에 실패했어요. 다시 시도해 주세요.',
    },
    strength: {
      weak: '약함',
      medium: '보통',
      strong: '강함',
    },
  },
};
