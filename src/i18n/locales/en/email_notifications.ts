/**
 * Words a settings page that treats in-app delivery and email as independent channels. Entries
 * ending in _push describe chat messages and pushes, while those without the suffix describe
 * emails. Some titles are identical on both sides, such as "Renewal reminders", so the section
 * headings and descriptions are what tell them apart. Habit comebacks, product updates and blog
 * highlights exist only as emails. The in-app description states that switching delivery off
 * doesn't stop the journal from being generated, so that text must stay in step with the actual
 * behavior.
 */
export default {
  email_notifications: {
    title: 'Email Notifications',
    description:
      "Controls email notifications only; in-app notifications aren't affected. Per-habit check-in reminder emails are managed in each habit's settings. You can also unsubscribe with one click from the link at the bottom of any email.",
    toggle_failed: 'Failed to update setting',
    hub_title: 'Notifications',
    in_app_description:
      "Controls chat messages and push notifications; when off, that content is no longer delivered (your journal is still generated). Email notifications aren't affected.",
    section_in_app: 'In-app notifications',
    section_email: 'Email notifications',
    daily_report_push: {
      title: 'Daily journal',
      description: 'Deliver your journal to chat with a push reminder.',
    },
    subscription_report_push: {
      title: 'Subscription report',
      description: 'A weekly subscription summary in chat with a push.',
    },
    renewal_reminder_push: {
      title: 'Renewal reminders',
      description: 'A push before your tracked subscriptions renew.',
    },
    daily_report: {
      title: 'Daily journal email',
      description: 'Your daily journal delivered to your inbox.',
    },
    habit_inactivity: {
      title: 'Habit comeback reminders',
      description: 'A gentle nudge when your habits have been quiet for a week.',
    },
    subscription_report: {
      title: 'Subscription report',
      description: 'A weekly summary of your subscriptions and spending.',
    },
    renewal_reminder: {
      title: 'Renewal reminders',
      description: 'Emails before your tracked subscriptions renew.',
    },
    product_update: {
      title: 'Product updates',
      description: 'Occasional emails about new Corvanta features.',
    },
    blog_digest: {
      title: 'Blog highlights',
      description: 'Hand-picked articles on ADHD, focus, and living well.',
    },
  },
};
