export default {
  batch_fridge: {
    action_label: 'Aggiunta in Blocco Completata',
    item_status: {
      merged: 'Unito',
    },
    card_title: {
      all_success: 'Aggiunta in Blocco Riuscita ({{count}} elementi)',
      partial_success: 'Parzialmente Riuscito ({{success}}/{{total}})',
      all_failed: 'Aggiunta in Blocco Fallita ({{count}} elementi)',
    },
    stats: {
      success: 'Riusciti {{count}}',
      failed: 'Falliti {{count}}',
      total: 'Totale {{count}}',
    },
  },
};
