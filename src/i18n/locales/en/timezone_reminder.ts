/**
 * Words a prompt for when the device's time zone differs from the saved one. Both zones get a
 * label so the user can compare them, and the success text repeats the new zone.
 */
export default {
  timezone_reminder: {
    title: '⏰ Your time zone looks different',
    device_timezone: 'Device time zone',
    current_setting: 'Current setting',
    update_timezone: 'Update Time Zone',
    dismiss: 'Maybe Later',
    update_success: 'Time Zone Updated',
    timezone_updated: 'Your time zone is now {{timezone}}',
    update_failed: 'Update Failed',
    update_failed_desc: "Your time zone couldn't be updated. Please try again.",
  },
};
