import { GREETED, order, type Rewrite, request } from './rewrite';

const PUOI = '(?:puoi|può|potresti|potrebbe)(?: per favore)? ';

export const it: Rewrite[] = [
  // "Mercoledì e venerdì alle 18:30 ripetizioni": lessons come every week.
  [
    /(?<!(?:questo|prossimo|ogni|il|di) )(?<!\p{L})(?=(?:lune|marte|mercole|giove|vener)dì e (?:lune|marte|mercole|giove|vener)dì [^.!?]*\d[^.!?]*(?:ripetizioni|lezione|allenamento|catechismo)(?!\p{L}))/iu,
    'ogni ',
  ],
  GREETED,
  [
    request(
      `(?:mi )?${PUOI}(ricord|svegli)ar(?:mi|e)(?! (?:a )?(?:quando|cosa|che|chi|dove|come)(?!\\p{L}))`,
    ),
    '$1ami$2.',
  ],
  [request(`${PUOI}(spost|cancell|elimin|annull|segn|spunt|cambi|rimand)are(?!\\p{L})`), '$1a$2.'],
  [request(`${PUOI}(aggiung|togl|mett)i?ere(?!\\p{L})`), '$1i$2.'],
  [
    order(
      '(?:mi ricordi|fammi ricordare) (?=(?:(?!quando|cosa|che |chi |come|dove|se )[^,?]{1,40} )?di \\p{L}+r(?:e|[mcl][ieao]|gli|ne)(?!\\p{L}))',
    ),
    'ricordami ',
  ],
  [order('segna(?:ti|mi)? che devo '), 'ricordami di '],
  [order('spostiamo '), 'sposta '],
  [
    /(?<=(?<!\p{L})(?:devo|dovrei|dobbiamo) )(?:assolutamente|proprio|per forza) (?=\p{L}+re(?!\p{L}))/giu,
    '',
  ],
  [
    /(?=,? (?:alla|sempre|stessa))(?<=^(?:sposta|rimanda) .{5,}),? (?:alla |sempre alla )?stessa ora(?=[\s.!]*$)/iu,
    '',
  ],
  // "Ricordami stasera alle 9 di …, domani parto presto"
  [
    /(?<=(?:stasera|(?:lune|marte|mercole|giove|vener)dì|sabato|domenica|alle \d).{0,40}ricordami .{8,80}|ricordami .{0,40}(?:stasera|alle \d).{8,80}), (?:che )?(?:domani|dopodomani|(?:lune|marte|mercole|giove|vener)dì|sabato|domenica) (?:(?:mi alzo|part(?:o|iamo)|esco|usciamo) presto|(?:passano|lavano|tolgono|chiudono)(?!\p{L})[^,;\d]*)[.!]*$/iu,
    '',
  ],
  [order('mi svegli (?=all|domani|tra |fra )'), 'svegliami '],
  [order('si ricordi (?=che )'), 'ricorda '],
  [order("(cancell|elimin|annull|spost|segn)i(?= (?:che|il|lo|la|le|i|gli|un|una) | l['’])"), '$1a'],
  [order('(aggiung|mett)a(?!\\p{L})'), '$1i'],
  [order('tolga(?!\\p{L})'), 'togli'],
  [order('(?:segn|annot)a che (?=ho (?:preso|mangiato|bevuto)(?!\\p{L}))'), ''],
  [/(?<!\p{L})k(?=i(?:am|ed)\p{L})/giu, 'ch'],
  // "Dentista x Zoe", but "92 x 118"
  [/(?<=\p{L} )x (?=\p{L})/giu, 'per '],
  [/(?<=(?<!\p{L})(?:ho|abbiamo|c'è|n'è) )\+(?= )/giu, 'più'],
  [/(?<=(?:alla|nella|sulla|dalla) (?:mia )?)(?:lista della )?spesa(?!\p{L})/giu, 'lista'],
  [/(?<!\p{L})faccio (?=(?:notte|mattina|pomeriggio|sera)(?!\p{L}))/giu, 'turno di '],
  [/(?<!\p{L})(l[oaie]) (devo|dovrei) (\p{L}+r)e(?!\p{L})/giu, '$2 $3$1'],
];
