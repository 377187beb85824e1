export default {
  task_breakdown: {
    title: 'Aufgabenaufteilung',
    coach_tip: 'KI-Coach-Tipp',
    decomposed_count: 'In {{count}} umsetzbare Schritte aufgeteilt',
    start_action: 'Jetzt starten',
    target_label: 'ZIEL',
    breakdown_label: 'SCHRITTE',
    continue_last: 'Weitermachen, wo du aufgehört hast',
    continue_progress: '{{done}} von {{total}} Schritten erledigt',
  },
};
