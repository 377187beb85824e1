export default {
  onboarding: {
    step3: {
      example_room: '🏠 我的房间乱成一团糟',
      example_email: '📧 那封我拖了3天不敢回的邮件',
      example_trash: '🗑️ 下楼丢垃圾',
      example_report: '📄 写周报',
      example_trip: '✈️ 计划去日本旅行',
      example_project: '🚀 开启一个副业项目',
    },
    step3_result: {
      success_message: '已拆解为 {{count}} 个可执行步骤',
    },
    step4: {
      fridge_item1: '🥛 牛奶 - 还剩3天',
      fridge_item2: '🥚 鸡蛋 - 还剩5天',
      fridge_item3: '🍎 苹果 - 还剩7天',
      subscription_item1: 'Netflix - ¥15/月',
      subscription_item2: 'Spotify - ¥10/月',
      subscription_item3: 'ChatGPT - ¥20/月',
      habit_item1: '🏃 跑步 3公里',
      habit_item2: '📚 阅读 20分钟',
      habit_item3: '🧘 冥想',
    },
    step5: {
      cta_button: '开启 Rudo 状态',
    },
    progress: {
      step: '第 {{current}} 步 / 共 {{total}} 步',
    },
  },
};
