export default {
  launchPage: {
    title: 'Startseite',
    home: 'Minimal-Modus',
    chat: 'Chat',
    save_success_desc: 'Wirksam beim nächsten Öffnen der App.',
    shake_sensitivity_high: 'Hoch (Standard, leichtes Schütteln)',
    shake_sensitivity_low: 'Niedrig (kräftiges Schütteln)',
  },
};
