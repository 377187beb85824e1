/**
 * Supplies the onboarding samples and counters in Hong Kong Chinese. Days left and prices are
 * fixed sample wording, so they do not change with the date or currency. With current 2 and total
 * 5, the progress line reads "第 2 步 / 共 5 步".
 */
export default {
  onboarding: {
    step3: {
      example_room: '🏠 我的房間亂成一團糟',
      example_email: '📧 那封我拖了3天不敢回的郵件',
      example_trash: '🗑️ 下樓丟垃圾',
      example_report: '📄 寫週報',
      example_trip: '✈️ 計劃去日本旅行',
      example_project: '🚀 開啟一個副業專案',
    },
    step3_result: {
      success_message: '已拆解為 {{count}} 個可執行步驟',
    },
    step4: {
      fridge_item1: '🥛 牛奶 - 還剩3天',
      fridge_item2: '🥚 雞蛋 - 還剩5天',
      fridge_item3: '🍎 蘋果 - 還剩7天',
      subscription_item1: 'Netflix - NT$15/月',
      subscription_item2: 'Spotify - NT$10/月',
      subscription_item3: 'ChatGPT - NT$20/月',
      habit_item1: '🏃 跑步 3公里',
      habit_item2: '📚 閱讀 20分鐘',
      habit_item3: '🧘 冥想',
    },
    step5: {
      cta_button: '開啟 Rudo 狀態',
    },
    progress: {
      step: '第 {{current}} 步 / 共 {{total}} 步',
    },
  },
};
