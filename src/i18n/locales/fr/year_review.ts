/**
 * Supplies French text for the year-end review, from the banner and cover to the closing line and
 * the titles a user can receive. {{year}} depends on the sentence: the cover and banner mean the
 * year under review, while the closing wording speaks of the next one, so a review of 2024 reads
 * "votre année 2024" but "À l'année prochaine, 2025 !". `time_saved` already carries the "~", so
 * the hours are passed as a bare number.
 */
export default {
  year_review: {
    title: "Bilan de l'année",
    banner_subtitle: 'Découvrez votre parcours {{year}}',
    share_title: 'Mon bilan {{year}}',
    cover: {
      greeting: 'Bonjour, {{nickname}}',
      subtitle: 'Voici votre année {{year}}',
    },
    focus: {
      title: 'Profil de concentration',
    },
    execution: {
      title: 'Décomposition IA',
      time_saved: '~{{hours}} heures de fatigue décisionnelle économisées',
    },
    conversation: {
      title: 'Fil des conversations',
    },
    life: {
      title: 'Gestion de vie',
      adhd_tax_source: 'De {{count}} abonnement(s) mis en pause',
    },
    summary: {
      title: 'Votre titre',
      closing: "Restez concentré, continuez à repousser vos limites. À l'année prochaine, {{year}} !",
    },
    titles: {
      focus_master: 'Maître de la concentration',
      task_crusher: 'Broyeur de tâches',
      habit_warrior: 'Guerrier des habitudes',
      conversation_pioneer: 'Pionnier de la conversation',
      life_organizer: 'Organisateur de vie',
      voice_pioneer: 'Pionnier de la voix',
      decompose_expert: 'Expert en décomposition',
      rising_star: 'Étoile montante',
    },
  },
};
