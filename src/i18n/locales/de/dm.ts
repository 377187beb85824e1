export default {
  dm: {
    entry_title: 'Direktnachrichten',
    list_title: 'Direktnachrichten',
    list_empty_subtitle: 'Suchen Sie nach Benutzern, um ein Gespräch zu beginnen.',
    list_load_failed_desc: 'Bitte versuchen Sie es später erneut.',
    create_failed_desc: 'Bitte versuchen Sie es später erneut.',
    feedback_bug: 'Bug melden',
    feedback_feature: 'Funktionswunsch',
    feedback_other: 'Sonstiges',
  },
};
