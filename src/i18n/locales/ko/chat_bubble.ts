export default {
  chat_bubble: {
    title: '채팅 버블 색상',
    main_chat: '메인 채팅',
    other_chat: '기타 채팅',
    text_color: '글자 색상',
    shade: '밝기',
    preview_ai_message: '안녕하세요! 무엇을 도와드릴까요?',
    preview_user_message: '감사합니다!',
  },
};
