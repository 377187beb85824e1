export default {
  dm: {
    entry_title: 'ダイレクトメッセージ',
    entry_desc: '他のCorvantaユーザーとチャット',
    list_title: 'ダイレクトメッセージ',
    unknown_user: '不明なユーザー',
    search_placeholder: '名前またはメールで検索',
    auto_reply_bug:
      'フィードバックありがとうございます！問題の詳細を教えてください：\n\n1. どんな問題ですか？\n2. どうやって再現できますか？\n3. 期待される動作は何ですか？\n\nスクリーンショットがあれば添付してください。',
  },
};
