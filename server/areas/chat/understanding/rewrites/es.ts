import { GREETED, order, type Rewrite, request } from './rewrite';

const PUEDES = '(?:puedes?|podrías?)(?: usted)?(?: por favor)? ';

export const es: Rewrite[] = [
  GREETED,
  // "Cuarto para las ocho", as America has it
  [
    /(?<!\p{L})(?:faltando |(?<=(?:a|al|son) )|(?=(?:un )?cuarto ))(?:un )?(cuarto|cinco|diez|veinte|5|10|20) para (las? [\p{L}\d]{1,6})(?!\p{L}|:)/giu,
    '$2 menos $1',
  ],
  [
    /(?<!\p{L})(?:el )?(?:primero|1ro|1ero)(?= de (?:enero|febrero|marzo|abril|mayo|junio|julio|agosto|septiembre|octubre|noviembre|diciembre))/giu,
    'el 1',
  ],
  [/(?<!\p{L})la semana del (?=\d)/giu, 'el '],
  [/(?<!\p{L})una (noche|mañana|tarde) sí y (?:otra|una) no(?!\p{L})/giu, 'un día sí y otro no por la $1'],
  [/(?<!\p{L})todos los mediodías(?!\p{L})/giu, 'todos los días a mediodía'],
  // "De 4 a 5 y media"
  [/(?<=(?<!\p{L})de \d{1,2}(?::\d\d)? a \d{1,2}) y media(?!\p{L})/giu, ':30'],
  [/(?<=(?<!\p{L})de \d{1,2}(?::\d\d)? a \d{1,2}) y cuarto(?!\p{L})/giu, ':15'],
  [/(?<=(?<!\p{L})de \d{1,2}) y media(?= a \d)/giu, ':30'],
  [/(?<=\p{L}) (?:lo )?(?:cuanto antes|(?:más pronto|antes) posible)(?!\p{L})/giu, ''],
  [/(?<!\p{L})mañana y noche(?!\p{L})/giu, 'por la mañana y por la noche'],
  // "Las 10 menos 20"
  ...(
    [
      ['5', 'cinco'],
      ['10', 'diez'],
      ['20', 'veinte'],
      ['25', 'veinticinco'],
    ] as const
  ).map(
    ([digits, word]): Rewrite => [
      new RegExp(`(?<=(?<!\\p{L})las? [\\p{L}\\d]{1,6} menos )${digits}(?!\\d)`, 'giu'),
      word,
    ],
  ),
  [/(?<=(?<!\p{L})las? [\p{L}\d]{1,6}) y (?:pico|algo)(?!\p{L})/giu, ''],
  [/(?<!\p{L})una vez (?=(?:cada|tod[oa]s l[oa]s) )/giu, ''],
  [
    /(?<!\p{L})(?:todos los últimos|(?:el )?último) (lunes|martes|miércoles|jueves|viernes|sábado|domingo)s? de(?: cada)? mes(?!\p{L})/giu,
    'el último $1 de cada mes',
  ],
  [/,? ni un minuto (?:antes|después|más|más tarde)(?=$|[,.!])/giu, ''],
  [
    /^(?:y )?(?:(?:pon|añade|manda|dame)(?:me)? )?(?:(?:un|el) )?(?:aviso|avisito|recordatorio) (?=(?:a las? |el día (?:de )?antes|la noche (?:de )?antes|(?:\d|media |una? |dos |tres ).* antes)[^,]*$)/iu,
    'recuérdame ',
  ],
  // "Rather at 6 as I finish late": why is told after a pause.
  [
    /^((?:(?:no|uy|ay|perdón|vale|ok|mejor|al final|ponl[oa]|pásal[oa]|cámbial[oa])[\s,]+)+(?:(?:a|para|sobre) las? \d{1,2}(?::\d\d| y (?:media|cuarto)| menos cuarto)?|(?:el|al) (?:lunes|martes|miércoles|jueves|viernes|sábado|domingo)|mañana)) (?=(?:que|porque|pq|xq) )/iu,
    '$1, ',
  ],
  [/^((?:borra|quita|cancela|cancéla|anula|anúla|bórra|quíta)l[oa]) (?=(?:que|porque|pq|xq) )/iu, '$1, '],
  [
    /^y (?:también|otra vez|de nuevo|otro) (?=(?:a las? \d|la noche antes|el día antes|(?:\d|media |una |dos |tres ).* antes)[^,]*$)/iu,
    'recuérdame ',
  ],
  [/^(?:borra|elimina|vacía|vaciar) (?:toda )?(?:mi|la) lista$/iu, 'borra todo'],
  [/^(?:vacía|vaciar) (?=(?:mi|la) lista )/iu, 'borra '],
  // "I owe Dani 20 euros"
  [/(?<=^|[,.] ?)(?:le )?debo (?=\d+(?:,\d\d)? ?(?:€|euros?|pavos|pesos) a \p{L})/iu, 'tengo que devolver '],
  [/(?<!\p{L})lista de (?:la )?compras?(?!\p{L})/giu, 'lista'],
  [/^qué (?:es lo que )?no he (?:hecho|terminado)(?: todavía| aún)?(?!\p{L})/iu, 'qué me falta por hacer'],
  [
    request(
      `(?:me ${PUEDES}recordar|${PUEDES}recordarme|me recuerdas?(?= \\p{L}+r ))(?! (?:a )?(?:qué|cuándo|cuál|dónde|quién|cómo)(?!\\p{L}))`,
    ),
    'recuérdame$1.',
  ],
  [request(`(?:me ${PUEDES}despertar|${PUEDES}despertarme)(?!\\p{L})`), 'despiértame$1.'],
  [request('(?<=^|[,.!¿] ?)me desp(?:iertas|ertás)(?= [^?]*\\d)'), 'despiértame$1.'],
  [request(`${PUEDES}(borr|quit|anot|apunt|cancel|elimin|cambi|pas|aplaz|tach)ar(?!\\p{L})`), '$1a$2.'],
  [request(`${PUEDES}añadir(?!\\p{L})`), 'añade$1.'],
  [request(`${PUEDES}mover(?!\\p{L})`), 'mueve$1.'],
  [request(`${PUEDES}poner(?=(?:me)?(?!\\p{L}))`), 'pon$1.'],
  // Without its accent, "quite" may also tell what was done.
  [order('(borr|anot|apunt|elimin|muéstr|recuérd|recuerd|despiért)e(?=(?:me)?(?!\\p{L}))'), '$1a'],
  [order('(añad|muev)a(?!\\p{L})'), '$1e'],
  [order('ponga(?=(?:me)?(?!\\p{L}))'), 'pon'],
  [order('(?:an[oó]t|apunt)a que (?=(?:me )?he (?:tomado|comido|bebido)(?!\\p{L}))'), ''],
  [/(?<!\p{L})x (?=(?:favor|la (?:mañana|tarde|noche))(?!\p{L}))/giu, 'por '],
  [/(?<=(?<!\p{L})(?:a|en|de) (?:mi |la )?)(?:lista de (?:la )?)?compras?(?!\p{L})/giu, 'lista'],
  // Why somebody is to be reminded: "…, que tienen sed"
  [
    /(?<=(?<!\p{L})(?:recu[eé]rdame|acordame|av[ií]same|no me dejes olvidar|ap[uú]ntame)[^,.;\d]{10,}), que (?:est[áo]|hay|ya|luego|se|tien|no)[^,;.!?\d]*$/iu,
    '',
  ],
  // "Borra las dos" is about two things, and "pasa la cena a las dos" about an hour.
  [
    /(?<=(?<!\p{L})(?:borra|elimina|quita|cancela|pasa|cambia|mueve|aplaza|tacha|marca|hice|hecho)) l[ao]s dos(?: cosas| tareas)?(?=[\s.!]*$| (?:al?|para|como|de) )/giu,
    ' ambas',
  ],
  // "Lo tengo que recoger"
  [/(?<!\p{L})(l[oa]s?) (tengo que|debo|hay que) (\p{L}+r)(?!\p{L})/giu, '$2 $3$1'],
  // Elsewhere it is food for animals.
  [/(?<!\p{L})pienso (?=(?:q|que)(?!\p{L}))/giu, 'creo '],
];
