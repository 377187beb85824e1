/**
 * Guides the user through linking a desktop bot with a token and labels its chat controls. The
 * double asterisks in step1 are Markdown bold and appear literally unless rendered.
 * token_generated_desc warns that the token is shown once.
 */
export default {
  quillbeam: {
    title: '仕事',
    setup_title: 'デスクトップBotを接続',
    step1: 'パソコンで **Claude Code** が実行できることを確認してください',
    step2_prefix: '',
    step2_link: 'Quillbeam Desktop',
    step4: 'トークンを Quillbeam Desktop に貼り付けてください',
    token_generated_desc:
      'このトークンを Quillbeam Desktop の設定に貼り付けてください。\nトークンは一度だけ表示されます！',
    device_token: 'デバイストークン',
    select_directory: 'ディレクトリを選択',
    directory_switched_notice: 'ディレクトリを切り替えました: {{directory}}',
    delete_confirm: 'この会話を削除しますか？この操作は元に戻せません。',
    compact_context: 'コンテキスト圧縮',
  },
};
