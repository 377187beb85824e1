/**
 * Words direct messages in Simplified Chinese, including canned replies to feedback. The bug reply
 * asks for the problem, steps and expected behaviour, the feature reply asks for goal and benefit,
 * and the other reply stays open-ended. Suffixes tie each reply to its label.
 */
export default {
  dm: {
    entry_title: '私信',
    entry_desc: '与其他 Corvanta 用户聊天',
    list_title: '私信',
    list_empty_title: '暂无对话',
    list_empty_subtitle: '搜索用户开始对话',
    list_load_failed_title: '无法加载消息',
    list_load_failed_desc: '请稍后再试',
    unknown_user: '未知用户',
    no_messages: '暂无消息',
    search_placeholder: '搜索用户名或邮箱',
    search_no_results: '未找到用户',
    create_failed_title: '无法开始对话',
    create_failed_desc: '请稍后再试',
    feedback_bug: '反馈 Bug',
    feedback_feature: '功能建议',
    feedback_other: '其他',
    auto_reply_bug:
      '感谢你的反馈！请详细描述你遇到的问题：\n\n1. 问题是什么？\n2. 如何复现？\n3. 期望的正确行为是什么？\n\n如有截图，可以一并发送。',
    auto_reply_feature:
      '感谢你的建议！请详细描述你希望的功能：\n\n1. 你希望实现什么？\n2. 这个功能能帮你解决什么问题？\n\n你的想法对我们很重要！',
    auto_reply_other: '你好！有什么可以帮助你的吗？请随时告诉我你的问题或想法。',
    select_feedback_type: '请选择反馈类型',
  },
};
