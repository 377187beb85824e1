/**
 * Words the German review of the year, from the greeting through focus, execution and savings to
 * the award titles. year appears in both share_title and closing but is passed separately to each,
 * so the closing can name a different year from the one reviewed. The tilde in time_saved already
 * marks the hours as an estimate, so callers pass the number alone: 12 gives "~12 Stunden".
 */
export default {
  year_review: {
    title: 'Jahresrückblick',
    loading: 'Lade dein Jahr...',
    share_title: 'Mein {{year}} Jahresrückblick',
    focus_certificate: 'FOKUS-URKUNDE',
    cover: {
      greeting: 'Hallo, {{nickname}}',
    },
    focus: {
      hours_unit: 'Stunden',
      vs_baseline: 'vs Ausgangswert',
    },
    execution: {
      time_saved: '~{{hours}} Stunden Entscheidungsmüdigkeit gespart',
    },
    life: {
      adhd_tax_saved: 'Von "ADHS-Steuer" gespart',
      adhd_tax_source: 'Von {{count}} pausiertem/n Abonnement(s)',
      adhd_tax_quote: 'Mehr als nur Geld gespart—auch Willenskraft gespart.',
    },
    summary: {
      closing: 'Bleib fokussiert, erweitere deine Grenzen. Bis {{year}}!',
    },
    titles: {
      focus_master: 'Fokus-Meister',
      task_crusher: 'Aufgaben-Crusher',
      habit_warrior: 'Gewohnheits-Krieger',
      conversation_pioneer: 'Gesprächs-Pionier',
      life_organizer: 'Lebens-Organisator',
      voice_pioneer: 'Stimm-Pionier',
      decompose_expert: 'Aufteilungs-Experte',
      rising_star: 'Aufsteigender Stern',
    },
  },
};
