/**
 * Supplies German texts for the AI-written notebook, from the empty state through generation to
 * export. The date in last_updated is inserted as passed, so it has to arrive already formatted
 * for German readers.
 */
export default {
  notebook: {
    title: 'Corvanta Notizbuch',
    error_network: 'Netzwerkfehler, bitte versuchen Sie es später erneut',
    empty_description:
      'Die KI analysiert Ihr Profil und Ihre Erinnerungen, um ein personalisiertes Notizbuch zu erstellen.',
    generate_success_desc: 'Ihr Notizbuch wurde erstellt!',
    generating_subtitle: 'KI analysiert Ihre Daten, bitte warten',
    menu_export: 'Markdown exportieren',
    last_updated: 'Zuletzt aktualisiert: {{date}}',
  },
};
