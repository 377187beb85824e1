/**
 * Labels the list of AI pages in German, with its sections, progress line, chat cards and empty or
 * failed states. The nested purpose and status keys act as codes for a page's kind and state, so a
 * new code needs an entry here. Progress takes two bare numbers: completed 2 and total 5 read "2
 * von 5 erledigt".
 */
export default {
  pages: {
    title: 'KI-Seiten',
    limit: '{{used}} von {{limit}} Seiten',
    empty_title: 'Noch keine Seiten',
    empty_body:
      'Wenn du im Chat einen Plan oder eine Idee ausarbeitest, kann Corvanta sie hier als Seite aufheben.',
    load_failed: 'Seiten konnten nicht geladen werden',
    retry: 'Erneut versuchen',
    section_tracked: 'Im Blick',
    section_all: 'Alle Seiten',
    section_archived: 'Archiviert',
    tracked: 'Im Blick',
    progress: '{{completed}} von {{total}} erledigt',
    next_review: 'Nächste Durchsicht: {{time}}',
    card_created: 'Seite erstellt',
    card_updated: 'Seite aktualisiert',
    purpose: {
      note: 'Notiz',
      idea: 'Idee',
      plan: 'Plan',
      project_doc: 'Projektdokument',
    },
    status: {
      draft: 'Entwurf',
      active: 'Aktiv',
      completed: 'Abgeschlossen',
      archived: 'Archiviert',
    },
  },
};
