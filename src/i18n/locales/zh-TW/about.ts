/**
 * Provides the Taiwan Traditional Chinese text of the about page, from mission and features to
 * changelog and contact. Layout lives inside the strings: a double newline separates paragraphs in
 * the two long descriptions, and each feature is one string made of a bulleted heading, a single
 * newline and its body. Translators must keep those breaks, or heading and body run together. Only
 * version.label has a slot, so version 1.2 reads 版本 1.2.
 */
export default {
  about: {
    title: '關於 Corvanta',
    tagline: '專為 ADHD 和忙碌大腦設計的 AI 夥伴',
    version: {
      label: '版本 {{version}}',
    },
    mission: {
      title: '🎯 我們的使命',
      description:
        'Corvanta AI 是專為 ADHD 和忙碌大腦打造的 AI 夥伴：聊聊天，就能管好任務、找回專注，把生活的方向盤拿回來。\n\n嗨，我是 Robin，我有 ADHD。這些年我買過一本又一本手帳，每本寫滿三頁，就被下一個新決心蓋過去了。我也試過各種效率 App，沒完沒了的清單只讓我更焦慮。要做什麼我都知道，難的是開始，更難的是沒做到的時候放過自己。\n\n所以我做了一個自己一直想要的夥伴：它記得我說過的話，每次只遞給我一小步，而且從不評判。希望對你來說，它也一樣溫暖。',
    },
    features: {
      title: '✨ Corvanta AI 如何幫助你',
      clear_mind: '• 清空大腦\n想到什麼就說出來或打出來，像傳訊息給朋友一樣。透過一句「明天下午提醒我買牛奶」，事情就安排好了，腦袋也空了。',
      crush_procrastination: '• 擊退拖延\n有些任務大到讓人不想開始。AI 會把它拆成清楚的小步驟，你只要想眼前的下一步就好。',
      find_flow: '• 進入心流\n試試「並肩專注」：畫面乾乾淨淨，沒有干擾，AI 從第一分鐘到最後一分鐘都在旁邊為你加油。',
      life_copilot: '• 生活副駕駛\n扣款之前，訂閱追蹤會先告訴你；打開冰箱管理，就知道哪些該先吃。腦袋裡又少了兩件要記的事。',
      visualize_progress: '• 看見自己的進步\n從任務到習慣打卡，熱力圖記下你真正付出的每一天，尤其是那些覺得自己什麼都沒做的日子。',
    },
    personal_note: {
      title: '💪 個人感言',
      description:
        '做 Corvanta 的過程，最先改變的是我自己。以前一天能好好工作兩小時就很不錯了；現在有小步驟，也有人陪著，差不多能到六小時。\n\n希望你也一樣：完成的事多一點，自責少一點，晚上的時間真正屬於自己。',
    },
    changelog: {
      title: '📝 更新日誌',
      load_failed: '載入失敗，請稍後重試',
    },
    contact: {
      title: '📧 聯絡我們',
      description: '我們非常重視使用者的回饋和建議。如果您有任何問題、建議或想要分享您的使用體驗，請隨時聯絡我們。',
      website_label: '官網：',
      email_label: '電子郵件：',
      email: 'support@corvanta.example',
      website_copied: '官網地址已複製到剪貼板',
      email_copied: '電子郵件已複製到剪貼板',
      copy_failed: '複製失敗',
    },
  },
};
