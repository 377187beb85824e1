/**
 * Accompanies the user in German while a spoken or typed task is split into steps. For speech the
 * status texts follow the order recording, transcribing, decomposing, and the failure texts
 * separate a failed recording, unrecognised speech and failed processing. decomposed_count needs
 * its two forms because the adjective and noun both change: 1 gives "In 1 umsetzbaren Schritt", 4
 * gives "In 4 umsetzbare Schritte". continue_progress takes done and total as bare numbers.
 */
export default {
  task_breakdown: {
    title: 'Aufgabenaufteilung',
    instruction:
      'Sprich oder tippe eine Aufgabe, die dir zu viel ist, und die KI teilt sie in umsetzbare Schritte auf',
    hold_to_speak: 'Gedrückt halten und Aufgabe sagen',
    recording: 'Aufnahme läuft...',
    transcribing: 'Sprache wird erkannt...',
    decomposing: 'Aufgabe wird aufgeteilt...',
    or_type: 'Oder lieber tippen',
    placeholder: 'Aufgabe zum Aufteilen eingeben...',
    success: 'Aufgabe aufgeteilt',
    recording_failed: 'Aufnahme fehlgeschlagen, bitte erneut versuchen',
    transcribe_failed: 'Das war nicht zu verstehen, bitte erneut versuchen',
    process_failed: 'Verarbeitung fehlgeschlagen, bitte erneut versuchen',
    coach_tip: 'KI-Coach-Tipp',
    decomposed_count: {
      one: 'In {{count}} umsetzbaren Schritt aufgeteilt',
      other: 'In {{count}} umsetzbare Schritte aufgeteilt',
    },
    new_task: 'Neue Aufgabe aufteilen',
    start_action: 'Jetzt starten',
    target_label: 'ZIEL',
    breakdown_label: 'SCHRITTE',
    continue_last: 'Weitermachen, wo du aufgehört hast',
    continue_progress: '{{done}} von {{total}} Schritten erledigt',
    view_task: 'Aufgabe ansehen',
  },
};
