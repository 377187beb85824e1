export default {
  smart_reminders: {
    title: '设备管理',
    description:
      '这里展示所有已添加的设备。当有提醒发送时，将会发送到所有已启用的设备，确保您绝不错过任何一个重要提醒。',
    add_device_hint: '如果想要添加新设备，请前往对应设备登录 Corvanta 后点击开启提醒。',
    android_permission_hint:
      '如果点击「开启提醒」没有反应，请前往手机系统设置 → 应用 → Corvanta，手动开启通知权限。',
    footnote: '提醒会推送到所有已开启的设备。要添加新设备，请在那台设备上登录 Corvanta 并开启提醒。',
    ios_permission_hint: '如果开启失败或收不到提醒，请前往 iPhone 设置 → Corvanta → 通知，打开「允许通知」。',
    this_device: '此设备',
    no_devices: '暂无已添加的设备',
    status_enabled: '提醒已开启',
    status_disabled: '提醒已关闭',
    status_not_registered: '尚未开启提醒',
    in_chat: '提醒会发到聊天里',
    in_chat_desc: '想让手机也响，请在那台手机上打开：{{settings}} → {{devices}}。',
    enable: '开启提醒',
    toggle_success: '设备提醒状态已更新',
    toggle_failed: '更新设备状态失败',
    tips_title: '小贴士',
    tip_1: '开启提醒后，AI 教练会在任务截止前主动提醒您',
    tip_2: '您可以删除某个设备的提醒，不会影响其他设备',
    tip_3: '删除设备后将停止接收提醒，需要时可重新添加',
    current_device: '当前设备',
    current: '当前',
    all_devices: '所有设备',
    platforms: {
      ios: 'iPhone',
      android: 'Android',
      web: '网页端',
    },
  },
};
