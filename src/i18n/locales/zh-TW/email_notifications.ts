/**
 * Words the notification switches for Taiwan, split into in-app and email channels. Keys ending in
 * _push belong to the in-app side, and their unsuffixed twins describe the email for the same
 * event, so renewal_reminder_push and renewal_reminder are separate choices. Habit inactivity,
 * product updates and blog digests have email wording only. Turning off a push stops delivery,
 * while the diary is still generated.
 */
export default {
  email_notifications: {
    title: '郵件通知',
    description:
      '僅控制郵件通知，應用內通知不受影響。各習慣的打卡提醒郵件在對應習慣的設定中單獨管理。你也可以透過任意郵件底部的連結一鍵退訂。',
    toggle_failed: '設定更新失敗',
    hub_title: '通知管理',
    in_app_description:
      '控制聊天訊息與推播提醒，關閉後對應內容不再發送（日記本身仍會生成），郵件通知不受影響。',
    section_in_app: '應用內通知',
    section_email: '郵件通知',
    daily_report_push: {
      title: '每日日記',
      description: '日記生成後發到聊天並推播提醒。',
    },
    subscription_report_push: {
      title: '訂閱週報',
      description: '每週在聊天裡發送訂閱彙總並推播。',
    },
    renewal_reminder_push: {
      title: '續費提醒',
      description: '追蹤的訂閱即將續費時推播提醒。',
    },
    daily_report: {
      title: '每日日記郵件',
      description: '把你的每日日記送到信箱。',
    },
    habit_inactivity: {
      title: '習慣召回提醒',
      description: '習慣沉寂一週後，溫柔提醒你回來看看。',
    },
    subscription_report: {
      title: '訂閱週報',
      description: '每週彙總你的訂閱和開支。',
    },
    renewal_reminder: {
      title: '續費提醒',
      description: '追蹤的訂閱即將續費時發送郵件提醒。',
    },
    product_update: {
      title: '產品功能更新',
      description: '不定期介紹 Corvanta 的新功能。',
    },
    blog_digest: {
      title: '精選部落格文章',
      description: '關於 ADHD、專注與好好生活的精選文章。',
    },
  },
};
