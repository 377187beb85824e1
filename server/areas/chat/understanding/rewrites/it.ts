import { GREETED, order, type Rewrite, request } from './rewrite';

const PUOI = '(?:puoi|può|potresti|potrebbe)(?: per favore)? ';

export const it: Rewrite[] = [
  [
    /^svuota(?:re)? (?:tutta )?la (?:mia )?lista(?: delle attività)?(?=[\s.!]*$)/iu,
    'elimina tutte le mie attività',
    'Svuota la lista',
  ],
  // What was forgotten is still to do, but for what is only told or noted late.
  [
    /(?<=^(?:\p{L}{2,5}[\s,.!]+){0,2})(?:ho dimenticato|mi sono (?:dimenticat|scordat)[oa]) di (?!(?:dir|segnar|annotar|prender|mangiar|bere)\p{L}*(?!\p{L}))/iu,
    'devo ',
    'oddio ho dimenticato di rispondere a dave',
  ],
  // Lessons come every week.
  [
    /(?<!(?:questo|prossimo|ogni|il|di) )(?<!\p{L})(?=(?:lune|marte|mercole|giove|vener)dì e (?:lune|marte|mercole|giove|vener)dì [^.!?]*\d[^.!?]*(?:ripetizioni|lezione|allenamento|catechismo)(?!\p{L}))/iu,
    'ogni ',
    'Mercoledì e venerdì alle 18:30 ripetizioni',
  ],
  [GREETED, '', 'Ciao, ricordami di chiamare la banca'],
  [
    request(
      `(?:mi )?${PUOI}(ricord|svegli)ar(?:mi|e)(?! (?:a )?(?:quando|cosa|che|chi|dove|come)(?!\\p{L}))`,
    ),
    '$1ami$2.',
    'Puoi ricordarmi di chiudere a chiave?',
  ],
  [
    request(`${PUOI}(spost|cancell|elimin|annull|segn|spunt|cambi|rimand)are(?!\\p{L})`),
    '$1a$2.',
    'Puoi spostare il dentista a lunedì?',
  ],
  [request(`${PUOI}(aggiung|togl|mett)i?ere(?!\\p{L})`), '$1i$2.', 'Puoi aggiungere il riso alla lista?'],
  [
    order(
      '(?:mi ricordi|fammi ricordare) (?=(?:(?!quando|cosa|che |chi |come|dove|se )[^,?]{1,40} )?di \\p{L}+r(?:e|[mcl][ieao]|gli|ne)(?!\\p{L}))',
    ),
    'ricordami ',
    'Mi ricordi stasera di caricare lo spazzolino?',
  ],
  [order('segna(?:ti|mi)? che devo '), 'ricordami di ', 'Segnati che devo chiamare Anna'],
  [order('spostiamo '), 'sposta ', 'Spostiamo la pediatra di una settimana'],
  [
    /(?<=(?<!\p{L})(?:devo|dovrei|dobbiamo) )(?:assolutamente|proprio|per forza) (?=\p{L}+re(?!\p{L}))/giu,
    '',
    'Devo assolutamente chiamare la banca',
  ],
  [
    /(?=,? (?:alla|sempre|stessa))(?<=^(?:sposta|rimanda) .{5,}),? (?:alla |sempre alla )?stessa ora(?=[\s.!]*$)/iu,
    '',
    'Sposta la cena a venerdì, stessa ora',
  ],
  [
    /(?<=(?:stasera|(?:lune|marte|mercole|giove|vener)dì|sabato|domenica|alle \d).{0,40}ricordami .{8,80}|ricordami .{0,40}(?:stasera|alle \d).{8,80}), (?:che )?(?:domani|dopodomani|(?:lune|marte|mercole|giove|vener)dì|sabato|domenica) (?:(?:mi alzo|part(?:o|iamo)|esco|usciamo) presto|(?:passano|lavano|tolgono|chiudono)(?!\p{L})[^,;\d]*)[.!]*$/iu,
    '',
    'Ricordami stasera alle 9 di preparare la borsa, domani parto presto',
  ],
  [order('mi svegli (?=all|domani|tra |fra )'), 'svegliami ', 'Mi svegli domani alle sette?'],
  [order('si ricordi (?=che )'), 'ricorda ', 'Si ricordi che sono allergica alle noci'],
  [
    order("(cancell|elimin|annull|spost|segn)i(?= (?:che|il|lo|la|le|i|gli|un|una) | l['’])"),
    '$1a',
    'Annulli il taxi',
  ],
  [order('(aggiung|mett)a(?!\\p{L})'), '$1i', 'Aggiunga il latte alla lista'],
  [order('tolga(?!\\p{L})'), 'togli', 'Tolga il burro dalla lista'],
  [
    order('(?:segn|annot)a che (?=ho (?:preso|mangiato|bevuto)(?!\\p{L}))'),
    '',
    "Segna che ho preso l'antibiotico",
  ],
  [/(?<!\p{L})k(?=i(?:am|ed)\p{L})/giu, 'ch', 'Kiamare il dentista'],
  // But "92 x 118"
  [/(?<=\p{L} )x (?=\p{L})/giu, 'per ', 'Dentista x Zoe'],
  [/(?<=(?<!\p{L})(?:ho|abbiamo|c'è|n'è) )\+(?= )/giu, 'più', "Non c'è + latte"],
  [
    /(?<=(?:alla|nella|sulla|dalla) (?:mia )?)(?:lista della )?spesa(?!\p{L})/giu,
    'lista',
    'Aggiungi i fagioli alla spesa',
  ],
  [/(?<!\p{L})faccio (?=(?:notte|mattina|pomeriggio|sera)(?!\p{L}))/giu, 'turno di ', 'Il 30 faccio notte'],
  [/(?<!\p{L})(l[oaie]) (devo|dovrei) (\p{L}+r)e(?!\p{L})/giu, '$2 $3$1', 'Il libro lo devo ridare lunedì'],
];
