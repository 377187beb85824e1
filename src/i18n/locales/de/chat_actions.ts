/**
 * German sentences in which the assistant reports the outcome of an action it carried out on the
 * fridge, tasks, subscriptions or habits. They contain no tokens, so details such as an item's
 * name have to be shown apart from the sentence. The three `_queried` replies end in a colon
 * because they introduce a list. Checking in a habit a second time on the same day has its own
 * reply and is worded as already done, not as an error. Batch actions use the separate `multiple_`
 * keys, since the grammar changes with the number.
 */
export default {
  chat_actions: {
    fridge_item_added: 'Super! Ich habe diesen Artikel zu deinem Kühlschrank hinzugefügt!',
    fridge_item_updated: 'Perfekt! Ich habe den Artikel in deinem Kühlschrank aktualisiert!',
    fridge_items_queried: 'Hier ist dein Kühlschrankinhalt:',
    fridge_item_consumed: 'Verstanden! Ich habe diesen Verbrauch aufgezeichnet!',
    fridge_item_consume_failed: 'Entschuldigung, dieser Artikel konnte nicht verbraucht werden.',
    task_created: 'Perfekt! Ich habe diese Aufgabe für dich erstellt!',
    task_updated: 'Aufgabe wurde erfolgreich aktualisiert!',
    tasks_queried: 'Hier ist deine Aufgabenliste:',
    subscription_created: 'Abonnement wurde erfolgreich zu deiner Verwaltungsliste hinzugefügt!',
    habit_checked_in: 'Gewohnheits-Check-in erfolgreich!',
    habit_already_checked_in: 'Du hast diese Gewohnheit heute bereits abgeschlossen!',
    habits_queried: 'Hier ist deine Gewohnheitsliste:',
    multiple_fridge_items_added:
      'Super! Ich habe diese Artikel stapelweise zu deinem Kühlschrank hinzugefügt!',
    multiple_fridge_items_failed: 'Entschuldigung, beim Stapelhinzufügen sind einige Probleme aufgetreten.',
    multiple_tasks_created: 'Super! Ich habe diese Aufgaben für dich erstellt!',
    multiple_tasks_failed: 'Entschuldigung, beim Erstellen dieser Aufgaben ist etwas schiefgelaufen.',
    action_completed: 'Aktion abgeschlossen!',
    task_decomposed_with_subtasks: 'Super! Ich habe diese Aufgabe in kleinere Schritte zerlegt!',
    task_decomposition_failed: 'Entschuldigung, beim Zerlegen dieser Aufgabe ist etwas schiefgelaufen.',
  },
};
