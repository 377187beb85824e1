/**
 * Words direct messages and the feedback conversation for Taiwan. Each feedback_ label for bug,
 * feature and other has an auto_reply_ text with the same suffix, so a new type needs both.
 * Newlines inside the replies lay out the numbered questions.
 */
export default {
  dm: {
    entry_title: '私訊',
    entry_desc: '與其他 Corvanta 用戶聊天',
    list_title: '私訊',
    list_empty_title: '暫無對話',
    list_empty_subtitle: '搜尋用戶開始對話',
    list_load_failed_title: '無法載入訊息',
    list_load_failed_desc: '請稍後再試',
    unknown_user: '未知用戶',
    no_messages: '暫無訊息',
    search_placeholder: '搜尋用戶名或電郵',
    search_no_results: '未找到用戶',
    create_failed_title: '無法開始對話',
    create_failed_desc: '請稍後再試',
    feedback_bug: '反饋 Bug',
    feedback_feature: '功能建議',
    feedback_other: '其他',
    auto_reply_bug:
      '感謝你的反饋！請詳細描述你遇到的問題：\n\n1. 問題是什麼？\n2. 如何重現？\n3. 預期的正確行為是什麼？\n\n如有截圖，可以一併發送。',
    auto_reply_feature:
      '感謝你的建議！請詳細描述你希望的功能：\n\n1. 你希望實現什麼？\n2. 這個功能能幫你解決什麼問題？\n\n你的想法對我們很重要！',
    auto_reply_other: '你好！有什麼可以幫助你的嗎？請隨時告訴我你的問題或想法。',
    select_feedback_type: '請選擇反饋類型',
  },
};
