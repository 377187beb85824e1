export default {
  about: {
    title: 'Acerca de Corvanta',
    tagline: 'Compañero de IA diseñado especialmente para TDAH y mentes ocupadas',
    version: {
      label: 'Versión {{version}}',
    },
    mission: {
      title: '🎯 Nuestra Misión',
    },
    features: {
      title: '✨ Cómo Corvanta AI Te Ayuda',
    },
    personal_note: {
      title: '💪 Nota Personal',
    },
    changelog: {
      title: '📝 Registro de Cambios',
      load_failed: 'Error al cargar, intenta de nuevo más tarde',
    },
    contact: {
      title: '📧 Contáctanos',
      website_label: 'Sitio Web:',
      email_label: 'Email:',
      website_copied: 'Sitio web copiado al portapapeles',
      email_copied: 'Email copiado al portapapeles',
      copy_failed: 'Error al copiar',
    },
  },
};
