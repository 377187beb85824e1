/**
 * Guides German users through linking a desktop bot by token and labels the work screen. Some
 * strings carry formatting: step1 has ** around a name and token_generated_desc contains a line
 * break. Both are part of the value and need to survive a rewording.
 */
export default {
  quillbeam: {
    title: 'Arbeit',
    setup_title: 'Desktop-Bot verbinden',
    step1: 'Stelle sicher, dass du **Claude Code** auf deinem Computer ausführen kannst',
    step2_prefix: '',
    step2_link: 'Quillbeam Desktop',
    step4: 'Füge den Token in Quillbeam Desktop ein',
    token_generated_desc:
      'Füge diesen Token in die Quillbeam Desktop-Einstellungen ein.\nDer Token wird nur einmal angezeigt!',
    offline_badge: 'Offline',
    directory_switched_notice: 'Zum Verzeichnis gewechselt: {{directory}}',
    generate_failed: 'Fehlgeschlagen',
    compact_context: 'Komprimieren',
  },
};
