/**
 * Covers direct messages in Japanese: the conversation list, user search, failures and feedback
 * chats. Each feedback type, bug, feature or other, pairs a feedback_ label with an auto_reply_
 * text. The bug and feature replies are multi-line prompts whose \n escapes separate the greeting,
 * the numbered questions and the closing, so keep them when rewording.
 */
export default {
  dm: {
    entry_title: 'ダイレクトメッセージ',
    entry_desc: '他のCorvantaユーザーとチャット',
    list_title: 'ダイレクトメッセージ',
    list_empty_title: '会話はまだありません',
    list_empty_subtitle: 'ユーザーを検索して、会話を始めましょう。',
    list_load_failed_title: 'メッセージを読み込めませんでした',
    list_load_failed_desc: '後でもう一度お試しください。',
    unknown_user: '不明なユーザー',
    no_messages: 'メッセージはまだありません',
    search_placeholder: '名前またはメールで検索',
    search_no_results: 'ユーザーが見つかりません',
    create_failed_title: '会話を始められませんでした',
    create_failed_desc: '後でもう一度お試しください。',
    feedback_bug: '不具合を報告',
    feedback_feature: '機能のリクエスト',
    feedback_other: 'その他',
    auto_reply_bug:
      'フィードバックありがとうございます！問題の詳細を教えてください：\n\n1. どんな問題ですか？\n2. どうやって再現できますか？\n3. 期待される動作は何ですか？\n\nスクリーンショットがあれば添付してください。',
    auto_reply_feature:
      'ご提案ありがとうございます！どんな機能がほしいか教えてください：\n\n1. 何ができるようになりたいですか？\n2. それでどんな困りごとが解決しますか？\n\nいただいたアイデアは、大切に読ませていただきます！',
    auto_reply_other: 'こんにちは！どうされましたか？ご質問でも感想でも、お気軽にどうぞ。',
    select_feedback_type: 'フィードバックの種類を選択',
  },
};
