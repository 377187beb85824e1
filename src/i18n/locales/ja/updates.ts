/**
 * Words two kinds of update. The new_version strings concern one already downloaded that needs a
 * restart, while the app_update strings announce a version and have separate iOS and Android
 * buttons. The check_update strings report a manual check as found, latest or failed.
 * check_update_latest_desc writes the "v" itself, so version is passed without it.
 */
export default {
  updates: {
    new_version_title: '新しいバージョンが利用可能',
    new_version_message:
      '新しいバージョンがダウンロードされました。アプリを再起動して最新の機能と改善をお楽しみください。',
    update_now: '今すぐ更新',
    update_later: '後で更新',
    reopen_message: '次回の起動時に更新されます',
    got_it: 'OK',
    news_seen: 'わかりました',
    view_more: 'もっと見る',
    app_update_title: '新しいバージョン {{version}}',
    app_update_message: '最高のエクスペリエンスを得るために更新することをお勧めします',
    app_update_button_ios: 'App Storeへ',
    app_update_button_android: '今すぐ更新',
    remind_later: '後で通知',
    check_update_found: '新しいバージョンが見つかりました',
    check_update_found_desc: 'バージョン {{version}} が利用可能です',
    check_update_latest: '最新です',
    check_update_latest_desc: '現在のバージョン v{{version}} ({{buildNumber}})',
    check_update_failed: '更新チェックに失敗しました',
    check_update_failed_desc: 'ネットワーク接続を確認してもう一度お試しください',
  },
};
