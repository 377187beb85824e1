/**
 * Supplies French text for the list of AI pages, its sections, cards and usage limit. Adjectives
 * agree with the feminine "page", hence "Terminée" and "Archivée"; section names are plural, as in
 * "Suivies", while the label for one page is "Suivie". With used 3 and limit 10, `limit` reads "3
 * pages sur 10".
 */
export default {
  pages: {
    title: 'Pages IA',
    limit: '{{used}} pages sur {{limit}}',
    empty_title: "Aucune page pour l'instant",
    empty_body:
      'Quand vous mettez au point un plan ou une idée dans le chat, Corvanta peut les garder ici sous forme de page.',
    load_failed: 'Impossible de charger vos pages',
    retry: 'Réessayer',
    section_tracked: 'Suivies',
    section_all: 'Toutes les pages',
    section_archived: 'Archivées',
    tracked: 'Suivie',
    progress: '{{completed}} sur {{total}} terminées',
    next_review: 'Prochain point : {{time}}',
    card_created: 'Page créée',
    card_updated: 'Page mise à jour',
    purpose: {
      note: 'Note',
      idea: 'Idée',
      plan: 'Plan',
      project_doc: 'Document de projet',
    },
    status: {
      draft: 'Brouillon',
      active: 'Active',
      completed: 'Terminée',
      archived: 'Archivée',
    },
  },
};
