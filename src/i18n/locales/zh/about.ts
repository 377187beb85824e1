/**
 * Provides the Simplified Chinese text of the about page, with its own phrasing rather than a
 * character-by-character match of the Taiwan text. Paragraphs in the mission and personal note are
 * split by double newlines, and each feature string carries its bulleted heading, one newline and
 * then the body. Straight double quotes inside the features are fine because the literals use
 * single quotes; an added apostrophe would need escaping. version.label alone takes a value.
 */
export default {
  about: {
    title: '关于 Corvanta',
    tagline: '专为 ADHD 和忙碌大脑设计的 AI 伙伴',
    version: {
      label: '版本 {{version}}',
    },
    mission: {
      title: '🎯 我们的使命',
      description:
        'Corvanta AI 是专为 ADHD 和忙碌大脑打造的 AI 伙伴：聊聊天，就能理清任务、找回专注，把生活重新握在自己手里。\n\n你好，我是 Robin，一个有 ADHD 的人。这些年我买过数不清的计划本，每本写三页，就再也没翻开过。我一直知道自己想做什么，难的是开始，更难的是没做到的时候，别再怪自己。那些列着长长清单的效率工具，只让我更焦虑：它们不是为我们这样的大脑设计的。\n\n所以我做了一个自己一直想要的伙伴：记得我说过的话，每次只递给我一小步，从不评判。希望它也能这样陪着你，像一个懂你的朋友。',
    },
    features: {
      title: '✨ Corvanta AI 如何帮助你',
      clear_mind: '• 清空大脑\n想到什么就说什么、打什么，像给朋友发消息一样。一句"明天上午十点提醒我约牙医"，剩下的交给 Corvanta，脑子马上就轻了。',
      crush_procrastination: '• 告别拖延\n有些任务太大，大到不知道从哪儿开始。AI 会把它拆成一个个清楚的小步骤，你只需要看眼前这一步。',
      find_flow: '• 进入心流\n试试"并肩模式"：没有干扰的专注界面，加上从第一分钟陪你到最后一分钟的 AI。有人在旁边，就没那么难。',
      life_copilot: '• 生活副驾驶\n订阅追踪会在扣费之前提醒你，冰箱管理会告诉你哪些该先吃。这些琐事有人惦记着，你就可以放心忘掉了。',
      visualize_progress: '• 看见进步\n从任务到习惯打卡，热力图记下你走过的每一步。哪怕是觉得自己什么都没做的日子，也能看到自己其实做了不少。',
    },
    personal_note: {
      title: '💪 个人感言',
      description:
        '做 Corvanta，最先改变的是我自己的日子。以前我一天真正能投入工作的时间只有两小时左右；把事情拆小、身边有个伴之后，现在接近六小时。\n\n我相信 ADHD 的大脑里藏着很大的能量。不管你是学生、自由职业者，还是每天连轴转的上班族，都希望 Corvanta 能帮你多完成一点，少自责一点，晚上的时间真正属于你自己。',
    },
    changelog: {
      title: '📝 更新日志',
      load_failed: '加载失败，请稍后重试',
    },
    contact: {
      title: '📧 联系我们',
      description: '我们非常重视用户的反馈和建议。如果您有任何问题、建议或想要分享您的使用体验，请随时联系我们。',
      website_label: '官网：',
      email_label: '邮箱：',
      email: 'support@corvanta.example',
      website_copied: '官网地址已复制到剪贴板',
      email_copied: '邮箱地址已复制到剪贴板',
      copy_failed: '复制失败',
    },
  },
};
