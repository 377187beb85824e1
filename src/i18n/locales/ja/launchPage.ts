/**
 * Describes the choice of start page and the shake gesture that opens minimal mode. Sensitivity
 * runs opposite to effort: high reacts to a light shake, low needs a strong one. Each level has a
 * full label and a _short one, so a renamed level needs both changed. Only the full high label
 * marks the default.
 */
export default {
  launchPage: {
    title: '起動画面',
    description:
      'アプリ起動時に開くページを選択します。変更は次回アプリを開いたときに有効になり、すべてのデバイスで同期されます。',
    home: 'ミニマルモード',
    chat: 'チャット',
    tasks: 'タスク',
    focus: '集中',
    save_success: '起動画面を更新しました',
    save_success_desc: '次回アプリを開いたときに有効になります。',
    shake_sensitivity_title: 'シェイクでミニマルモード',
    shake_sensitivity_description:
      'アプリのどこにいても端末を振るとミニマルモードを開けます。感度を選ぶか、オフにできます。',
    shake_sensitivity_off: 'オフ',
    shake_sensitivity_high: '高（標準・軽く振るだけ）',
    shake_sensitivity_medium: '中',
    shake_sensitivity_low: '低（強く振る必要あり）',
    shake_sensitivity_off_short: 'オフ',
    shake_sensitivity_low_short: '低',
    shake_sensitivity_medium_short: '中',
    shake_sensitivity_high_short: '高',
  },
};
