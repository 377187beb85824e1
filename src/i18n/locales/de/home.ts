/**
 * German text for the home screen: greetings by time of day, the prompt for the next task, the
 * quick thought field and the switch to Pro mode. The hints explain that shaking the phone leads
 * back to the minimal mode and that the start page can be changed in the settings.
 */
export default {
  home: {
    greeting_morning: 'Guten Morgen',
    greeting_afternoon: 'Guten Nachmittag',
    greeting_evening: 'Guten Abend',
    whats_next: 'Was steht an?',
    whats_next_sub: 'KI wählt das Wichtigste für jetzt',
    breakdown: 'Aufteilen',
    quick_thought: 'Schneller Gedanke',
    thought_placeholder: 'Was geht dir durch den Kopf? Einfach lostippen...',
    pro_mode_hint_shake: 'Schüttle dein Telefon auf jeder Seite, um zurück in den Minimal-Modus zu wechseln.',
    pro_mode_hint_launch_page: 'Du kannst die Startseite auch in den Einstellungen ändern.',
    pro_mode_dialog_title: 'Wechsel zum Pro-Modus',
    pro_mode_dialog_dismiss: 'Nicht mehr zeigen',
    pro_mode_dialog_confirm: 'Verstanden',
  },
};
