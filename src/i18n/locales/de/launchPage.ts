/**
 * Provides the German wording for choosing which page opens at app start and how easily a shake
 * leads to the minimal mode. Each shake level has a long label and a _short one, so a renamed
 * level needs both changed. The word "Standard" is part of the high level's long label, so that
 * string has to follow if another level becomes the default.
 */
export default {
  launchPage: {
    title: 'Startseite',
    description:
      'Wähle, welche Seite sich beim Start öffnet. Das gilt ab dem nächsten Öffnen der App und auf allen deinen Geräten.',
    home: 'Minimal-Modus',
    chat: 'Chat',
    tasks: 'Aufgaben',
    focus: 'Fokus',
    save_success: 'Startseite aktualisiert',
    save_success_desc: 'Wirksam beim nächsten Öffnen der App.',
    shake_sensitivity_title: 'Schütteln für Minimal-Modus',
    shake_sensitivity_description:
      'Schüttle dein Telefon, und du landest von überall in der App im Minimal-Modus. Wähle, wie leicht das gehen soll, oder schalte es aus.',
    shake_sensitivity_off: 'Aus',
    shake_sensitivity_high: 'Hoch (Standard, leichtes Schütteln)',
    shake_sensitivity_medium: 'Mittel',
    shake_sensitivity_low: 'Niedrig (kräftiges Schütteln)',
    shake_sensitivity_off_short: 'Aus',
    shake_sensitivity_low_short: 'Niedrig',
    shake_sensitivity_medium_short: 'Mittel',
    shake_sensitivity_high_short: 'Hoch',
  },
};
