export default {
  batch_consume: {
    action_label: 'Consumo in Blocco Completato',
    item_status: {
      consumed: { one: 'Consumato {{count}}', other: 'Consumati {{count}}' },
      remaining: { one: 'Rimasto {{count}}', other: 'Rimasti {{count}}' },
    },
    card_title: {
      all_success: {
        one: 'Consumo in Blocco Riuscito ({{count}} elemento)',
        other: 'Consumo in Blocco Riuscito ({{count}} elementi)',
      },
      partial_success: 'Parzialmente Riuscito ({{success}}/{{total}})',
      all_failed: {
        one: 'Consumo in Blocco Fallito ({{count}} elemento)',
        other: 'Consumo in Blocco Fallito ({{count}} elementi)',
      },
    },
    stats: {
      success: 'Riusciti {{count}}',
      failed: 'Falliti {{count}}',
      total: 'Totale {{count}}',
    },
  },
};
