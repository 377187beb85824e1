export default {
  timezone_reminder: {
    title: 'Title',
    device_timezone: 'Device timezone',
    current_setting: 'Current setting',
    update_timezone: 'Update timezone',
    dismiss: 'Dismiss',
    update_success: 'Update success',
    timezone_updated: 'Timezone updated',
    update_failed: 'Update failed',
    update_failed_desc: 'Update failed desc',
  },
};
