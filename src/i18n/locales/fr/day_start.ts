/**
 * French texts for choosing the hour at which a new day begins. With 3 a.m., the day runs from
 * 3:00 to 3:00, so something done at 2:00 on Tuesday still counts as Monday. The preview uses the
 * same value twice, as start and as end on the next day, because the span is a full 24 hours. The
 * save confirmation takes its hour under a different name, "time" instead of "startTime".
 */
export default {
  day_start: {
    title: 'Début de journée',
    what_is_this: "Qu'est-ce que c'est ?",
    description:
      "Personnalisez le début de votre « journée ». Pour les couche-tard, vous pouvez définir 3h du matin comme début de journée, ainsi 3h aujourd'hui à 3h demain compte comme le même jour pour le filtrage des tâches et les rapports quotidiens.",
    select_time: 'Sélectionnez le début de votre nouvelle journée',
    current_setting: 'Paramètre actuel',
    preview_text:
      'Une nouvelle journée commencera à {{startTime}} et se terminera à {{startTime}} le lendemain',
    use_cases_title: "Cas d'utilisation",
    use_case_1:
      "Filtrage des tâches : L'affichage des « Tâches du jour » sera basé sur votre heure de début définie",
    use_case_2:
      'Rapports quotidiens : Les résumés quotidiens compteront toutes les tâches à partir de votre heure de début',
    use_case_3: 'Suivi des habitudes : Le cycle « quotidien » des habitudes suivra également ce paramètre',
    save_success: 'Paramètres mis à jour',
    save_success_desc: "L'heure de début de journée a été mise à jour à {{time}}",
    save_failed: 'Échec de la mise à jour',
    save_failed_desc:
      "Impossible d'enregistrer les paramètres de début de journée. Veuillez réessayer plus tard",
  },
};
