/**
 * Spanish wording for the summary card of a batch add; titles cover full, partial and failed
 * outcomes, so 3 of 5 reads 'Éxito Parcial (3/5)'.
 */
export default {
  batch_cabinet: {
    action_label: 'Adición en Lote Completa',
    card_title: {
      all_success: 'Añadidos en Lote Correctamente ({{count}} artículos)',
      partial_success: 'Éxito Parcial ({{success}}/{{total}})',
      all_failed: 'Error de Adición en Lote ({{count}} artículos)',
    },
    stats: {
      success: 'Éxito {{count}}',
      failed: 'Fallidos {{count}}',
      total: 'Total {{count}}',
    },
  },
};
