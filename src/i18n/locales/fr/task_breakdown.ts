/**
 * Carries the French text of splitting a task with AI, following the flow from dictation through
 * transcription to decomposition, or straight from typed input. Recording, transcription and
 * processing have separate failure messages, so the user can tell which step stopped.
 * `decomposed_count` keeps singular and plural as nested keys: count 1 suits "1 étape concrète",
 * count 5 "5 étapes concrètes". In `continue_progress`, done 2 and total 6 give "2 étapes sur 6
 * faites".
 */
export default {
  task_breakdown: {
    title: 'Décomposition de tâche',
    instruction:
      "Parlez ou saisissez une tâche qui vous semble insurmontable, et l'IA la décomposera en étapes concrètes",
    hold_to_speak: 'Maintenez pour dicter votre tâche',
    recording: 'Enregistrement...',
    transcribing: 'Reconnaissance vocale...',
    decomposing: 'Décomposition de la tâche...',
    or_type: 'Ou saisissez-la',
    placeholder: 'Saisissez une tâche à décomposer...',
    success: 'Décomposition terminée',
    recording_failed: "Échec de l'enregistrement, veuillez réessayer",
    transcribe_failed: 'Reconnaissance vocale impossible, veuillez réessayer',
    process_failed: 'Échec du traitement, veuillez réessayer',
    coach_tip: 'Conseil du coach IA',
    decomposed_count: {
      one: 'Décomposée en {{count}} étape concrète',
      other: 'Décomposée en {{count}} étapes concrètes',
    },
    new_task: 'Décomposer une nouvelle tâche',
    start_action: 'Commencer',
    target_label: 'OBJECTIF',
    breakdown_label: 'ÉTAPES',
    continue_last: "Reprendre là où tu t'es arrêté",
    continue_progress: '{{done}} étapes sur {{total}} faites',
    view_task: 'Voir la tâche',
  },
};
