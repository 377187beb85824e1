/**
 * Supplies the Italian text for splitting a task into steps, following the flow from speech or
 * typing through transcription to the result. Recording, transcription and processing each have
 * their own failure message. The result has singular and plural forms: count 1 belongs with "passo
 * concreto", while count 4 belongs with "passi concreti". For progress, done 2 and total 5 give "2
 * di 5 passi fatti".
 */
export default {
  task_breakdown: {
    title: 'Suddivisione Attività',
    instruction:
      "Parla o scrivi un'attività che ti sembra opprimente, e l'IA la suddividerà in passi concreti",
    hold_to_speak: 'Tieni premuto per dire la tua attività',
    recording: 'Registrazione...',
    transcribing: 'Riconoscimento vocale...',
    decomposing: 'Suddivisione attività...',
    or_type: 'Oppure scrivi',
    placeholder: "Inserisci un'attività da suddividere...",
    success: 'Suddivisione attività completata',
    recording_failed: 'Registrazione fallita, riprova',
    transcribe_failed: 'Impossibile riconoscere la voce, riprova',
    process_failed: 'Elaborazione fallita, riprova',
    coach_tip: 'Consiglio del Coach IA',
    decomposed_count: {
      one: 'Suddiviso in {{count}} passo concreto',
      other: 'Suddiviso in {{count}} passi concreti',
    },
    new_task: 'Suddividi nuova attività',
    start_action: 'Inizia ora',
    target_label: 'OBIETTIVO',
    breakdown_label: 'PASSAGGI',
    continue_last: 'Riprendi da dove avevi lasciato',
    continue_progress: '{{done}} di {{total}} passi fatti',
    view_task: 'Visualizza Attività',
  },
};
