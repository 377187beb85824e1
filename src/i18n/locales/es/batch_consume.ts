/**
 * Spanish wording for the result of a batch consume, from the per-item amounts to the card title
 * and totals. The one and other pairs hold singular and plural text: 'Consumido 1' but 'Consumidos
 * 3'. The partial title takes success and total instead of count.
 */
export default {
  batch_consume: {
    action_label: 'Consumo en Lote Completo',
    item_status: {
      consumed: { one: 'Consumido {{count}}', other: 'Consumidos {{count}}' },
      remaining: { one: 'Restante {{count}}', other: 'Restantes {{count}}' },
    },
    card_title: {
      all_success: {
        one: 'Consumo en Lote Exitoso ({{count}} artículo)',
        other: 'Consumo en Lote Exitoso ({{count}} artículos)',
      },
      partial_success: 'Éxito Parcial ({{success}}/{{total}})',
      all_failed: {
        one: 'Error de Consumo en Lote ({{count}} artículo)',
        other: 'Error de Consumo en Lote ({{count}} artículos)',
      },
    },
    stats: {
      success: 'Éxito {{count}}',
      failed: 'Fallidos {{count}}',
      total: 'Total {{count}}',
    },
  },
};
