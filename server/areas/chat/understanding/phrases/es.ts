import type { Phrases } from './taskPhrases';

export const es: Phrases = [
  ['wake', /^(?:despiértame|pon(?:me)? (?:una |la )?alarma)(?<what>.*)$/],
  ['undo', /^(?:(?:deshaz(?:lo)?|deshacer)(?: (?:eso|lo último))?|anula(?: eso)?|vuelve atrás)$/],
  [
    'finish',
    /^(?:ya )?(?:está |tengo )?(?<what>todo) (?:está )?(?:ya )?(?:hecho|listo|terminado),? (?<more>(?:menos|salvo|excepto) .+)$/,
  ],
  ['finish', /^ya l[oa] (?:hice|llamé|he hecho|he llamado|tengo)(?<what>)$/],
  ['review', /^(?:hoy )?no (?:he hecho|hice) nada(?: hoy)?$/],
  ['list', /^(?:y )?qué más (?:hay|tengo|queda)(?: .*)?$/],
  ['suggest', /^(?:no (?:lo )?sé[,\s]+)?(?:dime tú|tú (?:eliges|decides|dirás)|decide tú)$/],
  ['suggest', /^(?:cuál|qué) (?:primero|ahora)$|^qué estaba haciendo$/],
  [
    'review',
    /^(?:(?:qué|que)(?: tareas| cosas)?|muéstrame (?:lo )?que)(?: he)? (?:hecho|terminado|conseguido|logrado|hice|terminé|conseguí|logré)(?!\p{L}).*$/u,
  ],
  [
    'suggest',
    /^(?:(?:qué|que) (?:hago|debo hacer|debería hacer|puedo hacer)(?: (?:ahora|primero|después))?|por (?:dónde|qué) empiezo|elige (?:una|algo|tú)(?: por mí| para mí)?|no (?:puedo|sé) (?:decidir(?:me)?|elegir)|y ahora(?: qué)?)$/,
  ],
  [
    'finish',
    /^(?:(?:no )?(?:el |la |los |las )?(?<what>[^,]{2,40}?)(?: no)?, )?(?:eso )?ya están?(?: (?:hech|pagad|terminad)[oa]s?)?$/,
  ],
  [
    'finish',
    /^(?:hoy )?(?:ya (?:está|l[oa] (?:hice|he hecho))|(?:ya )?(?:hecho|listo|terminado))(?: (?:por )?(?:hoy|ahora mismo|esta (?:mañana|tarde)))?(?<what>)$/,
  ],
  [
    'list',
    /^(?:qué|que|muestra|muéstrame|lista|enséñame|dime).*(?:tareas?|lista|pendiente|hoy|mañana|que hacer)/,
  ],
  ['list', /^(?:mis? (?:lista|tareas|día)|hoy|mañana|esta semana)$/],
  ['rename', /^(?:renombra|cambia el nombre de)\s+(?<what>.+?)\s+(?:a|como|por)\s+(?<title>.+)$/],
  ['rename', /^(?:cambia|corrige|sustituye)\s+(?<what>.+?)\s+por\s+(?<title>.+)$/],
  ['rename', /^(?:ren[oó]mbral[oa](?: como)?|ponle (?:de|como) nombre|que se llame)\s+(?<title>.+)$/],
  ['rename', /^(?:quería|quise) decir\s*:?\s+(?<title>.+)$/],
  [
    'rank',
    /^(?:marca|márca|pon|pón|haz|pasa)(?<what>l[oa]s?|\s.+?)\s+(?:como |en |a |muy |más |menos |no |con |de |prioridad )*(?:urgentes?|importantes?|(?:alta|baja|normal|media)(?: prioridad)?)$/,
  ],
  ['rank', /^(?:da|dale|pon|ponle|sube) (?:más |la )?prioridad a(?<what>l?\s.+?)(?:,.*)?$/],
  ['rank', /^(?:ya )?(?:no )?(?:es|corre) (?:muy |tan |súper )?(?:urgente|importante|prisa)(?<what>)$/],
  ['rank', /^(?<told>.{2,60}?)\s+(?:es|son)\s+(?:muy |más |tan )*(?:urgentes?|importantes?)$/],
  [
    'finish',
    /^(?:marca|márca|completa|compléta|tacha|tácha|termina|termína)(?<what>l[oa]s?|\s.+?)(?:\s+(?:como\s+)?(?:hech[oa]s?|completad[oa]s?|terminad[oa]s?))?$/,
  ],
  [
    'finish',
    /^(?:ya )?(?:he (?:terminado|hecho|acabado|completado)|terminé|hice|acabé|completé)(?: de| con)?\s+(?<what>.+)$/,
  ],
  [
    'finish',
    /^(?!(?:pon|mete|añade|agrega|apunta|anota|yo|he|no|nada|ya|cómo|cuándo|qué|si|está|estoy)(?!\p{L}))(?!.*(?<!\p{L})(?:a|en|in|alla|nella|sulla) (?:mi |la |mia )?lista$)(?<what>.{2,60}?)\s+(?:(?:ya )?están? )?(?:hech[oa]s?|terminad[oa]s?|(?<!(?<!\p{L})(?:la|mi|una|esta) )list[oa]s?|completad[oa]s?)$/u,
  ],
  [
    'remove',
    /^(?!.* (?:nevera|frigo|frigorífico|congelador)$)(?:borra|bórra|elimina|elimína|quita|quíta|cancela|cancéla|anula|anúla|olvida|olvída)(?:me(?= ))?(?<what>l[oa]s?|\s.+?)(?: de (?:mi|la) lista)?$/,
  ],
  [
    'report',
    /^(?:ya )?(?:he (?:comprado|llamado|enviado|mandado|pagado|escrito|limpiado|lavado|pedido|reservado|leído|cocinado|sacado|recogido|arreglado|regado)|compré|llamé|envié|mandé|pagué|escribí|limpié|lavé|pedí|reservé|leí|cociné|saqué|recogí|arreglé|regué)\s+(?:ya )?(?:a )?(?<what>.+)$/,
  ],
  [
    'move',
    /^(?<what>.+?) (?:se (?:ha )?|(?:(?:me|nos) )?(?:l[oa]s? )?(?:han?|hemos) )?(?:cambiad[oa]|movid[oa]|pasad[oa]|aplazad[oa]|cambió|pasó|movió) (?:del? .+? )?(?<more>(?:a|al|para) .+)$/,
  ],
  [
    'move',
    /^(?:mueve|muéve|pospón|aplaza|apláza|posterga|cambia|cámbia|pasa|pása|retrasa|adelanta|deja(?= todo ))(?:me(?= .+ (?:al?|para) ))?(?<what>l[oa]s?\s.+|\s.+)$/,
  ],
  ['move', /^(?<what>.+?),? (?:mueve|muéve|pasa|pása|cambia|cámbia)l[oa]s? (?<more>(?:al?|para) .+)$/],
  [
    'move',
    /^(?:pon|ponme|deja)\s+(?<what>(?:todo|el resto)(?!\p{L}).* (?:el|al|para(?: el)?) (?:pasado )?(?:mañana|lunes|martes|miércoles|jueves|viernes|sábado|domingo|\d).*)$/u,
  ],
  ['add', /^(?:nueva tarea|tarea)\s*:?\s+(?<what>.+)$/],
  [
    'add',
    /^(?<what>.{2,60}?),? (?:s[ií],? )?(?:ponl|apúntal|anótal|añádel|agrégal)[oa]s?(?: (?:en|a) (?:mi|la) lista)?$/,
  ],
  [
    'add',
    /^(?:(?:añade|agrega|crea|ap[uú]nta|an[oó]ta)(?:me)?|pon|mete|(?:añadi|agrega|crea|apunta(?!r al? (?!(?:mi |la )?lista))|anota)r)\s*:?\s+(?:la tarea |una tarea )?(?<what>.+?)(?: (?:a|en) (?:mi|la) lista)?$/,
  ],
  [
    'add',
    /^(?:(?:recuérda|recorda|acorda|avísa)me(?:l[oa]s?)?|ha[cz]e?me acordar(?: del?| que)?|recordarme|avisarme|me (?:avis[ae]s?|recuerd[ae]s?|(?:puedes?|podrías?) (?:avisar|recordar))(?! a (?!las? \d)| (?:mi|un|una) )|no me dejes olvidar(?:me)?(?: del?)?|no olvides|que no se me olviden?|no (?:debo|puedo|quiero) olvidar(?:me de)?)\s+(?<what>.+)$/,
  ],
  [
    'mention',
    /^(?:tengo que|debo|debería|necesito|hay que|hace falta que)\s+(?:también |aún |todavía )*(?!(?:dormir|hablar|llorar|descansar|respirar|saber|decir)(?!\p{L}))(?<what>.+)$/u,
  ],
  [
    'mention',
    /^tengo (?:un |una |el |la |mi )?(?<what>(?:\p{L}+ )?(?:cita|examen|reunión|entrevista|clase|vuelo|fiesta|llamada|turno)(?!\p{L}).*)$/u,
  ],
  [
    'mention',
    /^(?<what>(?:llamar|comprar|pagar|escribir|enviar|mandar|responder|limpiar|lavar|reservar|pedir|arreglar|regar|sacar|recoger|imprimir|devolver|hacer|ordenar) .{2,60})$/,
  ],
  // "Call mum", said as to somebody else
  ['mention', /^(?<what>(?:llama a|compra|paga|reserva|recoge|pide (?:hora|cita)) .{2,60})$/],
];
