/**
 * Words the year in review for Taiwan, from cover to award titles. greeting needs a nickname and
 * greeting_default serves when there is none, avoiding a stray comma. Not each year slot means the
 * same year: cover.subtitle names the year reviewed, while summary.closing says see you in that
 * year, so a 2025 review would close with 2026. message_count is only a unit to stand beside a
 * number.
 */
export default {
  year_review: {
    title: '年度回顧',
    banner_title: '你的年度回顧已準備好！',
    banner_subtitle: '查看你的 {{year}} 年旅程',
    share_title: '我的 {{year}} 年度回顧',
    share_not_available: '分享功能不可用',
    focus_certificate: '專注證書',
    cover: {
      greeting: '{{nickname}}，你好',
      greeting_default: '你好',
      subtitle: '這是屬於你的 {{year}} 年',
      focus_time: '專注時長',
    },
    focus: {
      mainly_on: '主要在做：',
      hours_unit: '小時',
      vs_baseline: 'vs 個人基線',
      stable: '持平',
    },
    execution: {
      title: 'AI 拆解力',
      decompose_count: 'AI 任務拆解',
      time_saved: '為你節省了約 {{hours}} 小時的決策成本',
    },
    conversation: {
      message_count: '次對話',
    },
    life: {
      adhd_tax_saved: '挽救的「ADHD 稅」',
      adhd_tax_source: '來自 {{count}} 個已暫停的訂閱',
    },
    summary: {
      closing: '保持專注，不斷超越自我，我們 {{year}} 年見',
    },
    titles: {
      focus_master: '專注大師',
      task_crusher: '任務粉碎機',
      habit_warrior: '習慣戰士',
      conversation_pioneer: '對話先鋒',
      life_organizer: '生活整理師',
      voice_pioneer: '語音先鋒',
      decompose_expert: '拆解專家',
      rising_star: '新星崛起',
    },
  },
};
