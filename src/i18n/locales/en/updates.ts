/**
 * Words two kinds of update and a manual check. The new_version texts concern an update already
 * downloaded that needs only a restart, while the app_update texts send the user on to get a new
 * build, with a button caption for each platform. The check reports a find, an up-to-date app or a
 * failure. Version 1.4.0 with build 57 reads "Current version: v1.4.0 (57)", the v being part of
 * the text.
 */
export default {
  updates: {
    new_version_title: 'New Version Available',
    new_version_message:
      'A new version is downloaded. Restart the app for the latest features and improvements.',
    update_now: 'Update Now',
    update_later: 'Update Later',
    reopen_message: "The update is ready. You'll have it the next time you open the app.",
    got_it: 'Got it',
    news_seen: 'Got it',
    view_more: 'View more',
    app_update_title: 'New Version {{version}}',
    app_update_message: 'We recommend updating for the best experience.',
    app_update_button_ios: 'Go to App Store',
    app_update_button_android: 'Update Now',
    remind_later: 'Remind Me Later',
    check_update_found: 'New Version Found',
    check_update_found_desc: 'Version {{version}} is now available',
    check_update_latest: 'Up to Date',
    check_update_latest_desc: 'Current version: v{{version}} ({{buildNumber}})',
    check_update_failed: 'Update Check Failed',
    check_update_failed_desc: 'Please check your network connection and try again',
  },
};
