export default {
  batch_cabinet: {
    action_label: 'Aggiunta in Blocco Completata',
    card_title: {
      all_success: {
        one: 'Aggiunta in Blocco Riuscita ({{count}} elemento)',
        other: 'Aggiunta in Blocco Riuscita ({{count}} elementi)',
      },
      partial_success: 'Parzialmente Riuscito ({{success}}/{{total}})',
      all_failed: {
        one: 'Aggiunta in Blocco Fallita ({{count}} elemento)',
        other: 'Aggiunta in Blocco Fallita ({{count}} elementi)',
      },
    },
    stats: {
      success: 'Riusciti {{count}}',
      failed: 'Falliti {{count}}',
      total: 'Totale {{count}}',
    },
  },
};
