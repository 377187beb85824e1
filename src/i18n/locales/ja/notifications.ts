/**
 * Words the alerts for setting up push notifications: configuration, permission, token, saving the
 * device, registering and disabling. Most failures come as a short title with a separate message,
 * such as save_failed with save_failed_message. operation_failed is the general title beside
 * disable_failed_message, and timeout_message stands without a title of its own.
 */
export default {
  notifications: {
    config_error: '設定エラー',
    missing_project_id: 'アプリの設定にプロジェクトIDがありません。開発者にご連絡ください。',
    dev_mode_title: '開発モード',
    dev_mode_message: '開発モードのプッシュトークンを使用しています。本番環境では再設定が必要な場合があります。',
    token_error_title: 'プッシュトークンの取得失敗',
    token_error_message: 'プッシュトークンを取得できませんでした。後でもう一度お試しください。',
    permission_title: '権限許可',
    permission_message: 'AIコーチからのスマートリマインダーを受け取るために、Corvantaの通知を許可してください。',
    save_failed: '保存失敗',
    save_failed_message: 'このデバイスを保存できませんでした。後でもう一度お試しください。',
    register_failed: '登録失敗',
    register_failed_message: '通知を有効にできませんでした。後でもう一度お試しください。',
    operation_failed: '操作失敗',
    disable_failed_message: '通知を無効にできませんでした。後でもう一度お試しください。',
    timeout_message: 'ネットワークリクエストがタイムアウトしました。ネットワーク接続を確認して再試行してください',
  },
};
