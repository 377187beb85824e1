/**
 * Spanish wording for a batch add to the fridge, with an extra item status, 'Fusionado', for
 * entries that were merged. Full success and full failure have singular and plural forms, while
 * the partial title shows a ratio such as 2/5 and needs just one.
 */
export default {
  batch_fridge: {
    action_label: 'Adición en Lote Completa',
    item_status: {
      merged: 'Fusionado',
    },
    card_title: {
      all_success: {
        one: 'Añadidos en Lote Correctamente ({{count}} artículo)',
        other: 'Añadidos en Lote Correctamente ({{count}} artículos)',
      },
      partial_success: 'Éxito Parcial ({{success}}/{{total}})',
      all_failed: {
        one: 'Error de Adición en Lote ({{count}} artículo)',
        other: 'Error de Adición en Lote ({{count}} artículos)',
      },
    },
    stats: {
      success: 'Éxito {{count}}',
      failed: 'Fallidos {{count}}',
      total: 'Total {{count}}',
    },
  },
};
