export default {
  about: {
    title: 'Informazioni su Corvanta',
    tagline: "Compagno IA progettato specificamente per l'ADHD e le menti impegnate",
    version: {
      label: 'Versione {{version}}',
    },
    mission: {
      title: '🎯 La Nostra Missione',
    },
    features: {
      title: '✨ Come Corvanta AI Ti Aiuta',
    },
    personal_note: {
      title: '💪 Nota Personale',
    },
    changelog: {
      title: '📝 Cronologia Modifiche',
      load_failed: 'Caricamento fallito, riprova più tardi',
    },
    contact: {
      title: '📧 Contattaci',
      website_label: 'Sito Web:',
      email_label: 'Email:',
      website_copied: 'Sito web copiato negli appunti',
      email_copied: 'Email copiata negli appunti',
      copy_failed: 'Copia fallita',
    },
  },
};
