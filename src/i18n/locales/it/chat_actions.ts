export default {
  chat_actions: {
    fridge_item_added: 'Fantastico! Ho aggiunto questo elemento alla lista del tuo frigo!',
    fridge_item_updated: "Perfetto! Ho aggiornato l'elemento nel tuo frigo!",
    fridge_items_queried: "Ecco l'inventario del tuo frigo:",
    fridge_item_consumed: 'Capito! Ho registrato questo consumo!',
    fridge_item_consume_failed: 'Mi dispiace, impossibile consumare questo elemento.',
    task_created: 'Perfetto! Ho creato questa attività per te!',
    task_updated: "L'attività è stata aggiornata con successo!",
    tasks_queried: 'Ecco la lista delle tue attività:',
    subscription_created: "L'abbonamento è stato aggiunto con successo alla tua lista di gestione!",
    habit_checked_in: 'Registrazione abitudine riuscita!',
    habit_already_checked_in: 'Hai già completato questa abitudine oggi!',
    habits_queried: 'Ecco la lista delle tue abitudini:',
    multiple_fridge_items_added: 'Fantastico! Ho aggiunto questi elementi al tuo frigo in blocco!',
    multiple_fridge_items_failed: "Mi dispiace, ho riscontrato alcuni problemi durante l'aggiunta in blocco.",
    multiple_tasks_created: 'Fantastico! Ho creato queste attività per te!',
    multiple_tasks_failed: 'Mi dispiace, qualcosa è andato storto durante la creazione di queste attività.',
    action_completed: 'Azione completata!',
    task_decomposed_with_subtasks: 'Fantastico! Ho suddiviso questa attività in piccoli passi!',
    task_decomposition_failed:
      'Mi dispiace, qualcosa è andato storto durante la suddivisione di questa attività.',
  },
};
