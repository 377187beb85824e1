export default {
  dm: {
    entry_title: '다이렉트 메시지',
    entry_desc: '다른 Corvanta 사용자와 채팅하세요',
    list_title: '다이렉트 메시지',
    list_empty_title: '대화가 없습니다',
    list_empty_subtitle: '사용자를 검색하여 대화를 시작하세요.',
    list_load_failed_title: '메시지를 불러올 수 없습니다',
    list_load_failed_desc: '나중에 다시 시도해 주세요.',
    unknown_user: '알 수 없는 사용자',
    no_messages: '메시지가 없습니다',
    search_placeholder: '이름 또는 이메일로 검색',
    search_no_results: '사용자를 찾을 수 없습니다',
    create_failed_title: '대화를 시작할 수 없습니다',
    create_failed_desc: '나중에 다시 시도해 주세요.',
    feedback_bug: '버그 신고',
    feedback_feature: '기능 제안',
    feedback_other: '기타',
    auto_reply_bug:
      '피드백 감사합니다! 문제를 자세히 설명해 주세요:\n\n1. 어떤 문제인가요?\n2. 어떻게 재현할 수 있나요?\n3. 예상되는 올바른 동작은 무엇인가요?\n\n스크린샷이 있으면 함께 보내주세요.',
    auto_reply_feature:
      '제안해 주셔서 감사합니다! 원하시는 기능에 대해 설명해 주세요:\n\n1. 무엇을 실현하고 싶으신가요?\n2. 이 기능이 어떤 문제를 해결해 줄까요?\n\n여러분의 아이디어는 저희에게 소중합니다!',
    auto_reply_other: '안녕하세요! 무엇을 도와드릴까요? 질문이나 의견이 있으시면 편하게 말씀해 주세요.',
    select_feedback_type: '피드백 유형을 선택하세요',
  },
};
