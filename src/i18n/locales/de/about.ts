export default {
  about: {
    title: 'Über Corvanta',
    version: {
      label: 'Version {{version}}',
    },
    mission: {
      title: '🎯 Unsere Mission',
    },
    features: {
      title: '✨ Wie Corvanta AI hilft',
    },
    personal_note: {
      title: '💪 Persönliche Anmerkung',
    },
    changelog: {
      title: '📝 Änderungsprotokoll',
    },
    contact: {
      title: '📧 Kontaktiere uns',
      website_label: 'Website:',
      email_label: 'E-Mail:',
    },
  },
};
