import { GREETED, order, type Rewrite, request } from './rewrite';

const PUEDES = '(?:puedes?|podrías?)(?: usted)?(?: por favor)? ';

export const es: Rewrite[] = [
  // What was forgotten is still to do, but for what is only told or noted late.
  [
    /(?<=^(?:\p{L}{2,5}[\s,.!]+){0,2})(?:se me olvidó|(?:me )?olvidé|me he olvidado(?: de)?)(?: de)? (?!(?:decir|apuntar|anotar|marcar|tomar|comer|beber)\p{L}*(?!\p{L}))(?=\p{L}+[aei]r(?:l[eoa]s?)?(?!\p{L}))/iu,
    'tengo que ',
    'ay se me olvidó responder a dave',
  ],
  [GREETED, '', 'Hola, recuérdame llamar al banco'],
  // "Cuarto para las ocho", as America has it
  [
    /(?<!\p{L})(?:faltando |(?<=(?:a|al|son) )|(?=(?:un )?cuarto ))(?:un )?(cuarto|cinco|diez|veinte|5|10|20) para (las? [\p{L}\d]{1,6})(?!\p{L}|:)/giu,
    '$2 menos $1',
    'Despiértame a cuarto para las ocho',
  ],
  [
    /(?<!\p{L})(?:el )?(?:primero|1ro|1ero)(?= de (?:enero|febrero|marzo|abril|mayo|junio|julio|agosto|septiembre|octubre|noviembre|diciembre))/giu,
    'el 1',
    'Pagar el alquiler el primero de febrero',
  ],
  [/(?<!\p{L})la semana del (?=\d)/giu, 'el ', 'La semana del 11 trabajo de noche'],
  [
    /(?<!\p{L})una (noche|mañana|tarde) sí y (?:otra|una) no(?!\p{L})/giu,
    'un día sí y otro no por la $1',
    'Regar las plantas una noche sí y otra no',
  ],
  [
    /(?<!\p{L})todos los mediodías(?!\p{L})/giu,
    'todos los días a mediodía',
    'Caminar veinte minutos todos los mediodías',
  ],
  [
    /(?<=(?<!\p{L})de \d{1,2}(?::\d\d)? a \d{1,2}) y media(?!\p{L})/giu,
    ':30',
    'Coro los jueves de 7 a 8 y media',
  ],
  [/(?<=(?<!\p{L})de \d{1,2}(?::\d\d)? a \d{1,2}) y cuarto(?!\p{L})/giu, ':15', 'Yoga de 7 a 8 y cuarto'],
  [/(?<=(?<!\p{L})de \d{1,2}) y media(?= a \d)/giu, ':30', 'Dormí de 9 y media a 7'],
  [
    /(?<=\p{L}) (?:lo )?(?:cuanto antes|(?:más pronto|antes) posible)(?!\p{L})/giu,
    '',
    'Llamar al banco lo más pronto posible',
  ],
  [/(?<!\p{L})mañana y noche(?!\p{L})/giu, 'por la mañana y por la noche', 'Inhalador mañana y noche'],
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
      `Avísame a las 4 menos ${digits}`,
    ],
  ),
  [/(?<=(?<!\p{L})las? [\p{L}\d]{1,6}) y (?:pico|algo)(?!\p{L})/giu, '', 'Pastilla a las 8 y pico'],
  [/(?<!\p{L})una vez (?=(?:cada|tod[oa]s l[oa]s) )/giu, '', 'Regar el cactus una vez cada dos semanas'],
  [
    /(?<!\p{L})(?:todos los últimos|(?:el )?último) (lunes|martes|miércoles|jueves|viernes|sábado|domingo)s? de(?: cada)? mes(?!\p{L})/giu,
    'el último $1 de cada mes',
    'Reunión el último jueves de mes',
  ],
  [
    /,? ni un minuto (?:antes|después|más|más tarde)(?=$|[,.!])/giu,
    '',
    'Subir la nota de prensa a las 10, ni un minuto antes',
  ],
  [
    /^(?:y )?(?:(?:pon|añade|manda|dame)(?:me)? )?(?:(?:un|el) )?(?:aviso|avisito|recordatorio) (?=(?:a las? |el día (?:de )?antes|la noche (?:de )?antes|(?:\d|media |una? |dos |tres ).* antes)[^,]*$)/iu,
    'recuérdame ',
    'Un aviso la noche antes',
  ],
  // Why is told after a pause.
  [
    /^((?:(?:no|uy|ay|perdón|vale|ok|mejor|al final|ponl[oa]|pásal[oa]|cámbial[oa])[\s,]+)+(?:(?:a|para|sobre) las? \d{1,2}(?::\d\d| y (?:media|cuarto)| menos cuarto)?|(?:el|al) (?:lunes|martes|miércoles|jueves|viernes|sábado|domingo)|mañana)) (?=(?:que|porque|pq|xq) )/iu,
    '$1, ',
    'Mejor a las 6 que salgo tarde',
  ],
  [
    /^((?:borra|quita|cancela|cancéla|anula|anúla|bórra|quíta)l[oa]) (?=(?:que|porque|pq|xq) )/iu,
    '$1, ',
    'Bórralo que no tenemos dinero',
  ],
  [
    /^y (?:también|otra vez|de nuevo|otro) (?=(?:a las? \d|la noche antes|el día antes|(?:\d|media |una |dos |tres ).* antes)[^,]*$)/iu,
    'recuérdame ',
    'Y otra vez la noche antes',
  ],
  [/^(?:borra|elimina|vacía|vaciar) (?:toda )?(?:mi|la) lista$/iu, 'borra todo', 'Vacía la lista'],
  [/^(?:vacía|vaciar) (?=(?:mi|la) lista )/iu, 'borra ', 'Vacía la lista de regalos'],
  [
    /(?<=^|[,.] ?)(?:le )?debo (?=\d+(?:,\d\d)? ?(?:€|euros?|pavos|pesos) a \p{L})/iu,
    'tengo que devolver ',
    'Debo 20 euros a Dani',
  ],
  [/(?<!\p{L})lista de (?:la )?compras?(?!\p{L})/giu, 'lista', 'Añade arroz a la lista de la compra'],
  [
    /^qué (?:es lo que )?no he (?:hecho|terminado)(?: todavía| aún)?(?!\p{L})/iu,
    'qué me falta por hacer',
    'Qué no he hecho todavía',
  ],
  [
    request(
      `(?:me ${PUEDES}recordar|${PUEDES}recordarme|me recuerdas?(?= \\p{L}+r ))(?! (?:a )?(?:qué|cuándo|cuál|dónde|quién|cómo)(?!\\p{L}))`,
    ),
    'recuérdame$1.',
    '¿Puedes recordarme cerrar con llave?',
  ],
  [
    request(`(?:me ${PUEDES}despertar|${PUEDES}despertarme)(?!\\p{L})`),
    'despiértame$1.',
    '¿Me puedes despertar a las 7?',
  ],
  [
    request('(?<=^|[,.!¿] ?)me desp(?:iertas|ertás)(?= [^?]*\\d)'),
    'despiértame$1.',
    '¿Me despiertas mañana a las 6?',
  ],
  [
    request(`${PUEDES}(borr|quit|anot|apunt|cancel|elimin|cambi|pas|aplaz|tach)ar(?!\\p{L})`),
    '$1a$2.',
    '¿Puedes quitar las ventanas de la lista?',
  ],
  [request(`${PUEDES}añadir(?!\\p{L})`), 'añade$1.', '¿Puedes añadir 50 euros al ahorro?'],
  [request(`${PUEDES}mover(?!\\p{L})`), 'mueve$1.', '¿Puedes mover el dentista a otro día?'],
  [request(`${PUEDES}poner(?=(?:me)?(?!\\p{L}))`), 'pon$1.', '¿Puedes poner sellos en mi lista?'],
  // Without its accent, "quite" may also tell what was done.
  [
    order('(borr|anot|apunt|elimin|muéstr|recuérd|recuerd|despiért)e(?=(?:me)?(?!\\p{L}))'),
    '$1a',
    'Anote mi almuerzo: lenguado con arroz',
  ],
  [order('(añad|muev)a(?!\\p{L})'), '$1e', 'Añada café molido'],
  [order('ponga(?=(?:me)?(?!\\p{L}))'), 'pon', 'Ponga leche en la lista'],
  [
    order('(?:an[oó]t|apunt)a que (?=(?:me )?he (?:tomado|comido|bebido)(?!\\p{L}))'),
    '',
    'Apunta que me he tomado el jarabe',
  ],
  [/(?<!\p{L})x (?=(?:favor|la (?:mañana|tarde|noche))(?!\p{L}))/giu, 'por ', 'Dentista x la tarde'],
  [/(?<=(?<!\p{L})(?:a|en|de) (?:mi |la )?)compras?(?!\p{L})/giu, 'lista', 'Añade atún a la compra'],
  // Why somebody is to be reminded
  [
    /(?<=(?<!\p{L})(?:recu[eé]rdame|acordame|av[ií]same|no me dejes olvidar|ap[uú]ntame)[^,.;\d]{10,}), que (?:est[áo]|hay|ya|luego|se|tien|no)[^,;.!?\d]*$/iu,
    '',
    'Recuérdame regar las plantas el domingo, que tienen sed',
  ],
  // "Pasa la cena a las dos" is about an hour.
  [
    /(?<=(?<!\p{L})(?:borra|elimina|quita|cancela|pasa|cambia|mueve|aplaza|tacha|marca|hice|hecho)) l[ao]s dos(?: cosas| tareas)?(?=[\s.!]*$| (?:al?|para|como|de) )/giu,
    ' ambas',
    'Borra las dos',
  ],
  [
    /(?<!\p{L})(l[oa]s?) (tengo que|debo|hay que) (\p{L}+r)(?!\p{L})/giu,
    '$2 $3$1',
    'Lo tengo que recoger el lunes',
  ],
  // Elsewhere it is food for animals.
  [/(?<!\p{L})pienso (?=(?:q|que)(?!\p{L}))/giu, 'creo ', 'Pienso que debería descansar'],
];
