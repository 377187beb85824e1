/**
 * Words the device list for reminders, including the hints for phones that block them. Status has
 * three wordings, because a device that was never registered differs from one that was switched
 * off. The permission hints follow each system's own settings path, so Android and iPhone can't
 * share one. The chat description has slots for the names of the settings and devices menus; with
 * "Settings" and "Devices" it ends "under Settings → Devices". Passing in the displayed labels
 * keeps that path true when a menu is renamed. Reminders go to every enabled device, and removing
 * one leaves the others untouched.
 */
export default {
  smart_reminders: {
    title: 'Devices',
    description:
      'Here you can see all your registered devices. When a reminder is sent, it will be delivered to all enabled devices, ensuring you never miss an important reminder.',
    add_device_hint: 'To add a new device, please log in to Corvanta on that device and enable reminders.',
    android_permission_hint:
      'If tapping Enable does nothing, please go to your phone Settings → Apps → Corvanta and turn on notification permission manually.',
    footnote:
      'Reminders go to every device that is turned on. To add a device, sign in to Corvanta on it and turn on reminders there.',
    ios_permission_hint:
      'If enabling fails or reminders never arrive, open iPhone Settings → Corvanta → Notifications and turn on Allow Notifications.',
    this_device: 'This Device',
    no_devices: 'No devices registered yet',
    status_enabled: 'Reminders enabled',
    status_disabled: 'Reminders disabled',
    status_not_registered: 'Reminders not enabled',
    in_chat: 'Reminders arrive in the chat',
    in_chat_desc: 'They ring on a phone once you turn them on there, under {{settings}} → {{devices}}.',
    enable: 'Enable',
    toggle_success: 'Device reminder status updated',
    toggle_failed: 'Failed to update device status',
    tips_title: 'Tips',
    tip_1: 'When reminders are enabled, AI coach will proactively remind you before task deadlines',
    tip_2: 'You can remove reminders for any device without affecting others',
    tip_3: 'Removed devices will stop receiving reminders; you can re-enable by adding again',
    current_device: 'Current device',
    current: 'Current',
    all_devices: 'All devices',
    platforms: {
      ios: 'iPhone',
      android: 'Android',
      web: 'Web Browser',
    },
  },
};
