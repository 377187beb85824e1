/**
 * Words device management for reminders in Taiwan. Android and iPhone get separate permission
 * hints because the route through system settings differs. in_chat_desc receives the settings and
 * devices labels through slots, so the path it shows can follow the menu names in use. Three
 * status strings separate enabled, disabled and never registered, the last being a device without
 * reminders so far.
 */
export default {
  smart_reminders: {
    title: '裝置管理',
    description:
      '這裡展示所有已新增的裝置。當有提醒發送時，將會發送到所有已啟用的裝置，確保您絕不錯過任何一個重要提醒。',
    add_device_hint: '如果想要新增裝置，請前往對應裝置登入 Corvanta 後點擊開啟提醒。',
    android_permission_hint:
      '如果點擊「開啟提醒」沒有反應，請前往手機系統設定 → 應用程式 → Corvanta，手動開啟通知權限。',
    footnote: '提醒會推送到所有已開啟的裝置。要新增裝置，請在那台裝置上登入 Corvanta 並開啟提醒。',
    ios_permission_hint: '如果開啟失敗或收不到提醒，請前往 iPhone 設定 → Corvanta → 通知，打開「允許通知」。',
    this_device: '此裝置',
    no_devices: '暫無已新增的裝置',
    status_enabled: '提醒已開啟',
    status_disabled: '提醒已關閉',
    status_not_registered: '尚未開啟提醒',
    in_chat: '提醒會傳到聊天裡',
    in_chat_desc: '想讓手機也響，請在那支手機上開啟：{{settings}} → {{devices}}。',
    enable: '開啟提醒',
    toggle_success: '裝置提醒狀態已更新',
    toggle_failed: '更新裝置狀態失敗',
    tips_title: '小提示',
    tip_1: '開啟提醒後，AI 教練會在任務截止前主動提醒您',
    tip_2: '您可以刪除某個裝置的提醒，不會影響其他裝置',
    tip_3: '刪除裝置後將停止接收提醒，需要時可重新新增',
    current_device: '目前裝置',
    current: '目前',
    all_devices: '所有裝置',
    platforms: {
      ios: 'iPhone',
      android: 'Android',
      web: '網頁端',
    },
  },
};
