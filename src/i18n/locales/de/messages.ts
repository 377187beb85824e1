/**
 * Holds the German texts of the message list, its message types and its relative times. The time
 * units sit in the templates, so callers pass a bare number: a count of 5 in minutes_ago reads
 * "vor 5m".
 */
export default {
  messages: {
    title: 'Nachrichten',
    empty_subtitle: 'Sie werden benachrichtigt, wenn es neue Ankündigungen, Updates oder Funktionen gibt.',
    unread_count: '{{count}} ungelesen',
    loading: 'Laden...',
    type: {
      blog: 'Blog',
      changelog: 'Änderungsprotokoll',
      announcement: 'Ankündigung',
      feature: 'Neue Funktion',
    },
    time: {
      just_now: 'Gerade eben',
      minutes_ago: 'vor {{count}}m',
      hours_ago: 'vor {{count}}h',
      days_ago: 'vor {{count}}T',
    },
  },
};
