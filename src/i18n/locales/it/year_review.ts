/**
 * Supplies the Italian text for the yearly review. The {{year}} token has two senses: cover and
 * titles mean the year reviewed, while the closing says "see you in", so a 2024 review reads
 * properly there with 2025. The trailing space in mainly_on separates it from what follows.
 */
export default {
  year_review: {
    title: "Riepilogo dell'Anno",
    banner_subtitle: 'Guarda il tuo percorso del {{year}}',
    share_title: "Il Mio Riepilogo dell'Anno {{year}}",
    focus_certificate: 'CERTIFICATO FOCUS',
    cover: {
      greeting: 'Ciao, {{nickname}}',
      subtitle: 'Questo è il tuo {{year}}',
    },
    focus: {
      mainly_on: 'Principalmente: ',
      hours_unit: 'ore',
      vs_baseline: 'vs riferimento',
    },
    execution: {
      time_saved: 'Risparmiato ~{{hours}} ore di fatica decisionale',
    },
    life: {
      adhd_tax_saved: 'Risparmiato dalla "Tassa ADHD"',
      adhd_tax_source: 'Da {{count}} abbonamento/i sospeso/i',
    },
    summary: {
      closing: 'Mantieni la concentrazione, continua a superare i tuoi limiti. Ci vediamo nel {{year}}!',
    },
  },
};
