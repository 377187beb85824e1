/**
 * Words Simplified Chinese notification switches by channel. Daily report, subscription report and
 * renewal reminder exist twice, with _push for chat and push delivery and without it for email, so
 * swapping the keys would describe the wrong channel. Each section's description says the other
 * channel is unaffected, and habit check-in emails are managed in the habit's own settings.
 */
export default {
  email_notifications: {
    title: '邮件通知',
    description:
      '仅控制邮件通知，应用内通知不受影响。各习惯的打卡提醒邮件在对应习惯的设置中单独管理。你也可以通过任意邮件底部的链接一键退订。',
    toggle_failed: '设置更新失败',
    hub_title: '通知管理',
    in_app_description:
      '控制聊天消息与推送提醒，关闭后对应内容不再发送（日记本身仍会生成），邮件通知不受影响。',
    section_in_app: '应用内通知',
    section_email: '邮件通知',
    daily_report_push: {
      title: '每日日记',
      description: '日记生成后发到聊天并推送提醒。',
    },
    subscription_report_push: {
      title: '订阅周报',
      description: '每周在聊天里发送订阅汇总并推送。',
    },
    renewal_reminder_push: {
      title: '续费提醒',
      description: '追踪的订阅即将续费时推送提醒。',
    },
    daily_report: {
      title: '每日日记邮件',
      description: '把你的每日日记送到邮箱。',
    },
    habit_inactivity: {
      title: '习惯召回提醒',
      description: '习惯沉寂一周后，温柔提醒你回来看看。',
    },
    subscription_report: {
      title: '订阅周报',
      description: '每周汇总你的订阅和开支。',
    },
    renewal_reminder: {
      title: '续费提醒',
      description: '追踪的订阅即将续费时发送邮件提醒。',
    },
    product_update: {
      title: '产品功能更新',
      description: '不定期介绍 Corvanta 的新功能。',
    },
    blog_digest: {
      title: '精选博客文章',
      description: '关于 ADHD、专注与好好生活的精选文章。',
    },
  },
};
