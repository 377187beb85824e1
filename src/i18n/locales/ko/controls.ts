export default {
  controls: {
    add: '추가',
    edit: '편집',
    more: '더보기',
    show_list: '목록으로 보기',
    show_calendar: '캘린더로 보기',
    previous_month: '이전 달',
    next_month: '다음 달',
    hour: '시',
    minute: '분',
    tips: '도움말',
    show_password: '비밀번호 표시',
    hide_password: '비밀번호 숨기기',
    no_password: '아직 비밀번호가 없는 계정이에요',
    no_password_hint: '로그인 화면의 ‘비밀번호를 잊으셨나요?’에서 설정할 수 있어요',
  },
};
