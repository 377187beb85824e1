/**
 * Spanish wording for the journal, which collects the daily reports. The subtitle has a counted
 * form and a separate text for an empty journal, so zero entries need not read '0 entradas'.
 */
export default {
  journal: {
    title: 'Diario',
    loading: 'Cargando diario...',
    subtitle_count: '{{count}} entradas',
    subtitle_empty: 'Tus informes diarios aparecerán aquí',
    byline: 'Por Corvanta',
    footer: 'Eso es todo por ahora',
    empty_title: 'Aún no hay entradas',
    empty_desc: 'Los informes diarios generados se recopilarán aquí.',
    empty_excerpt: 'Una nota diaria espera ser escrita.',
    error_load_failed: 'No se pudo cargar el diario',
  },
};
