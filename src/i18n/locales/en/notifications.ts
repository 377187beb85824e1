/**
 * Words the problems that can arise while push notifications are being set up or switched off. The
 * texts follow the stages, from app configuration and permission through getting a push token to
 * saving the device, so a user learns which stage failed. Titles and messages are separate strings
 * and have to be picked as matching pairs, such as save_failed with save_failed_message. The
 * timeout message has no title of its own.
 */
export default {
  notifications: {
    config_error: 'Configuration Error',
    missing_project_id: 'Project ID is missing in app configuration, please contact developer.',
    dev_mode_title: 'Development Mode',
    dev_mode_message:
      'Currently using development mode push token, may need reconfiguration in production environment.',
    token_error_title: 'Failed to Get Push Token',
    token_error_message: 'Unable to get a push token. Please try again later.',
    permission_title: 'Permission Required',
    permission_message:
      'You need to allow Corvanta to send notifications to receive smart reminders from AI coach.',
    save_failed: 'Save Failed',
    save_failed_message: 'Unable to save this device. Please try again later.',
    register_failed: 'Registration Failed',
    register_failed_message: 'Unable to enable notifications. Please try again later.',
    operation_failed: 'Operation Failed',
    disable_failed_message: 'Unable to disable notifications. Please try again later.',
    timeout_message: 'Network request timeout, please check network connection and try again',
  },
};
