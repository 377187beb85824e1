/**
 * Provides Japanese labels for choosing chat bubble colours, plus two sample messages for the
 * preview.
 */
export default {
  chat_bubble: {
    title: 'チャットバブルの色',
    main_chat: 'メインチャット',
    other_chat: 'その他のチャット',
    text_color: '文字色',
    shade: '明るさ',
    preview_ai_message: 'こんにちは！何かお手伝いできますか？',
    preview_user_message: 'ありがとう！',
  },
};
