export default {
  year_review: {
    title: '年度回顾',
    banner_title: '年度回顾已就绪',
    banner_subtitle: '查看你的 {{year}} 年成长总结',
    share_title: '我的 {{year}} 年度回顾',
    share_not_available: '分享功能不可用',
    focus_certificate: '专注证书',
    cover: {
      greeting: '{{nickname}}，你好',
      greeting_default: '你好',
      subtitle: '这是属于你的 {{year}} 年',
      focus_time: '专注时长',
    },
    focus: {
      mainly_on: '主要在做：',
      hours_unit: '小时',
      vs_baseline: 'vs 个人基线',
      stable: '持平',
    },
    execution: {
      title: 'AI 拆解力',
      decompose_count: '次任务拆解',
      time_saved: '为你节省了约 {{hours}} 小时的决策成本',
    },
    conversation: {
      message_count: '次对话',
    },
    life: {
      adhd_tax_saved: '挽救的「ADHD 税」',
      adhd_tax_source: '来自 {{count}} 个已暂停的订阅',
    },
    summary: {
      closing: '保持专注，不断超越自我，我们 {{year}} 年见',
    },
    titles: {
      focus_master: '专注大师',
      task_crusher: '任务粉碎机',
      habit_warrior: '习惯战士',
      conversation_pioneer: '对话先锋',
      life_organizer: '生活整理师',
      voice_pioneer: '语音先锋',
      decompose_expert: '拆解专家',
      rising_star: '新星崛起',
    },
  },
};
