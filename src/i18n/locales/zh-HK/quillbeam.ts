/**
 * Walks through connecting the desktop program in four steps, then labels its conversation menu.
 * The token notice warns that the token is displayed only once.
 */
export default {
  quillbeam: {
    title: '工作',
    setup_title: '連接桌面機器人',
    step1: '確保你的電腦上可以執行 **Claude Code**',
    step2_prefix: '下載 ',
    step2_link: 'Quillbeam 桌面版',
    step3: '在下方產生令牌',
    step4: '將令牌貼到 Quillbeam 桌面版',
    generate_token: '產生令牌',
    token_generated_desc: '請將此令牌貼到 Quillbeam 桌面版設定中。\n令牌僅顯示一次！',
    directory_switched_notice: '已切換到目錄：{{directory}}',
    generate_failed: '失敗',
    menu_generate_title: '產生標題',
    menu_delete: '刪除對話',
    compact_context: '壓縮上下文',
  },
};
