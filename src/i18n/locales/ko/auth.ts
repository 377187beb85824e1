/**
 * Covers Korean sign-in by password, by Google and by emailed code. use_password and use_code are
 * the links between the two email methods. The code is described as 6 digits in both code_sent and
 * code_placeholder, so those change together. The (으)로 after the address covers both forms of the
 * particle, since the right one depends on how the address ends. Expired codes and too many
 * attempts tell the user to get a new code, whereas a wrong code only asks for another try.
 */
export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: '이메일',
      password_placeholder: '비밀번호',
      login_button: '로그인',
      forgot_password: '비밀번호를 잊으셨나요?',
      error: {
        network: '네트워크 오류예요. 연결을 확인하고 다시 시도해 주세요',
        unknown: '로그인하지 못했어요. 잠시 후 다시 시도해 주세요',
        user_not_found: '등록되지 않은 이메일이에요',
        invalid_password: '비밀번호가 올바르지 않아요',
        server_error: '서버 오류예요. 잠시 후 다시 시도해 주세요',
        fields_required: '필수 항목을 모두 입력해 주세요',
        google_failed: 'Google 로그인에 실패했어요. 다시 시도해 주세요',
      },
    },
    social: {
      or: '또는',
      google: 'Google로 계속하기',
    },
    email_code: {
      continue: '계속',
      sending: '보내는 중...',
      code_title: '이메일을 확인해 주세요',
      code_sent: '{{email}}(으)로 보낸 6자리 코드를 입력하세요',
      code_placeholder: '6자리 코드',
      resend: '코드 다시 보내기',
      resend_in: '{{seconds}}초 후 다시 보낼 수 있어요',
      change_email: '다른 이메일 사용하기',
      use_password: '비밀번호로 로그인',
      use_code: '이메일 코드로 로그인',
      error: {
        invalid_email: '올바른 이메일 주소를 입력해 주세요',
        send_failed: '코드를 보내지 못했어요. 1분 후 다시 시도해 주세요',
        invalid_code: '코드가 맞지 않아요. 확인하고 다시 시도해 주세요',
        expired: '코드가 만료됐어요. 새 코드를 받아 주세요',
        too_many_attempts: '시도 횟수를 넘었어요. 새 코드를 받아 주세요',
      },
    },
  },
};
