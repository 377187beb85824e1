import type { Phrases } from './taskPhrases';

export const it: Phrases = [
  ['list', /^cosa non ho (?:ancora )?(?:fatto|finito)(?: oggi| ancora)*$/],
  ['wake', /^(?:svegliami|metti(?:mi)? (?:una |la )?sveglia)(?<what>.*)$/],
  // "Sveglia alle 6, sono distrutta" only tells.
  [
    'wake',
    /^sveglia(?<what> (?:(?:domani|domattina) )?alle [\d:. ]+(?:e (?:mezza|un quarto))?(?: (?:domani|domattina))?)$/,
  ],
  ['undo', /^(?:annulla(?: (?:questo|tutto|l'ultim[ao](?: (?:cosa|azione|modifica))?))?|torna indietro)$/],
  [
    'finish',
    /^(?:ho )?(?<what>tutto) (?:è )?(?:già )?(?:fatto|finito),? (?<more>(?:tranne|eccetto|meno) .+)$/,
  ],
  ['finish', /^(?:l'ho )?già fatto(?<what>)$/],
  ['review', /^(?:oggi )?non ho fatto (?:niente|nulla)(?: oggi)?$/],
  ['list', /^(?:e )?(?:cos'altro|che altro) (?:c'è|ho|resta)(?: .*)?$/],
  ['suggest', /^(?:non (?:lo )?so[,\s]+)?(?:dimmi tu|decidi tu|fai tu)$/],
  ['suggest', /^quale (?:prima|per prim[ao])$|^cosa stavo facendo$/],
  [
    'review',
    /^(?:cosa ho|che cosa ho|che ho|mostrami cosa ho)\s+(?:già )?(?:fatto|finito|completato|combinato|concluso)(?!\p{L}).*$/u,
  ],
  [
    'suggest',
    /^(?:(?:cosa|che cosa|che) (?:faccio|devo fare|dovrei fare|posso fare)(?: (?:adesso|ora|prima|dopo))?|da (?:dove|cosa) (?:comincio|inizio)|scegli (?:tu|una|qualcosa)(?: per me)?|non (?:so|riesco a) (?:decidere|decidermi|scegliere)|e (?:adesso|ora|poi))$/,
  ],
  [
    'finish',
    /^(?:(?:non )?(?:il |lo |la |l'|le |i )?(?<what>[^,]{2,40}?)(?: no)?, )?(?:quell[oa] )?(?:è |l'ho )?già (?:fatt|pagat|finit)[oa]$/,
  ],
  ['finish', /^(?:fatto|finito|ho finito)(?<what>)$/],
  [
    'list',
    /^(?:cosa|che|mostra|mostrami|elenca|fammi vedere|dimmi).*(?:attività|lista|programma|oggi|domani|da fare|impegni)/,
  ],
  ['list', /^(?:la mia (?:lista|giornata)|le mie attività|oggi|domani|questa settimana)$/],
  ['rename', /^rinomina\s+(?<what>.+?)\s+(?:in|come)\s+(?<title>.+)$/],
  ['rename', /^(?:cambia|correggi|sostituisci)\s+(?<what>.+?)\s+(?:in|con)\s+(?<title>.+)$/],
  ['rename', /^(?:rinominal[oa](?: in)?|chiamal[oa] invece|dagli il nome)\s+(?<title>.+)$/],
  ['rename', /^(?:volevo dire|intendevo)\s*:?\s+(?<title>.+)$/],
  [
    'rank',
    /^(?:segna|metti|rendi|imposta)(?<what>l[oa]|\s.+?)\s+(?:come |a |in |con |più |meno |non |molto |priorità )*(?:urgent[ei]|important[ei]|(?:alta|bassa|normale|media)(?: priorità)?)$/,
  ],
  ['rank', /^(?:non )?è (?:molto |così |davvero |più )*(?:urgente|importante)(?<what>)$/],
  [
    'rank',
    /^(?<told>.{2,60}?)\s+(?:è|sono|non è)\s+(?:molto |così |davvero |più )*(?:urgent[ei]|important[ei])$/,
  ],
  ['finish', /^segna(?<what>l[oa]|\s.+?)\s+(?:come\s+)?(?:fatt[oa]|completat[oa]|finit[oa])$/],
  [
    'finish',
    /^(?:spunta|completa|termina)(?<what>l[oa]|\s.+?)(?:\s+(?:come\s+)?(?:fatt[oa]|completat[oa]|finit[oa]))?$/,
  ],
  [
    'finish',
    /^ho (?:già |appena |finalmente )?(?:finito|fatto|completato)(?: di| con| il| la)?\s+(?<what>.+)$/,
  ],
  [
    'finish',
    /^(?!(?:io|ho|non|niente|come|quando|cosa|se|è|già)(?!\p{L}))(?<what>.{2,60}?)\s+(?:è |sono )?(?:già )?(?:fatt[oaie]|finit[oaie]|completat[oaie])$/u,
  ],
  [
    'remove',
    /^(?!.* (?:frigo|freezer|congelatore)$)(?:elimina|cancella|togli|rimuovi|annulla)(?<what>l[oaie]|\s.+?)(?: dalla (?:mia )?lista(?:,? (?:l['’]h|l[oaie] |tanto |perché |che |ne ).+)?)?$/,
  ],
  [
    'report',
    /^ho (?:già |appena |finalmente )?(?:comprato|chiamato|mandato|inviato|pagato|scritto|pulito|lavato|prenotato|ordinato|letto|cucinato|riparato|preso|risposto a|annaffiato|buttato)\s+(?<what>.+)$/,
  ],
  [
    'move',
    /^(?<what>.+?) (?:è (?:stat[oa] )?)?(?:spostat|rimandat|posticipat|anticipat)[oa] (?:d(?:a|al|alle) .+? )?(?<more>(?:a|al|alle) .+)$/,
  ],
  [
    'move',
    /^(?:metti|mettimi|passa)\s+(?<what>(?:tutto|il resto)(?!\p{L}).* (?:a|al|per) (?:dopo)?(?:domani|lunedì|martedì|mercoledì|giovedì|venerdì|sabato|domenica|\d).*)$/u,
  ],
  ['move', /^(?:sposta|rimanda|posticipa|anticipa|cambia)(?<what>l[oa]\s.+|\s.+)$/],
  [
    'add',
    /^(?:(?:(?:mi )?metti|mettimi|aggiungi|imposta|crea|dammi) )?(?:un |il )?promemoria(?: anche| di| per(?: (?:il|la|lo|le|i|gli))?)?\s+(?<what>.+)$/,
  ],
  ['add', /^(?:nuova attività|attività)\s*:?\s+(?<what>.+)$/],
  [
    'add',
    /^(?:aggiungi|aggiungere|crea|annota|segna|scrivi|metti)\s*:?\s+(?:l'attività |un'attività |(?:in|nella|alla|sulla) (?:mia )?lista(?: della spesa)? )?(?<what>.+?)(?: (?:alla|nella|in) (?:mia )?lista)?$/,
  ],
  [
    'add',
    /^(?:ricorda(?:mi|mel[oa])|avvisami|avvertimi|(?:ricordar|avvisar|avvertir)mi|mi (?:ricord[ia]|avvis[ia]|avvert[ia])(?! (?:mi[ao]|un['ao]?|l[ao]|il) )|non farmi dimenticare|non (?:devo |voglio )?(?:dimentic|scord)ar(?:e|mi)|non posso (?:dimentic|scord)armi)(?: di)?\s+(?<what>.+)$/,
  ],
  [
    'mention',
    /^(?:devo|dovrei|ho bisogno di|bisogna)\s+(?:anche |ancora )*(?!(?:dormire|parlare|piangere|riposare|respirare|sapere|dire)(?!\p{L}))(?<what>.+)$/u,
  ],
  [
    'mention',
    /^ho (?:un |una |un'|il |la )?(?<what>(?:\p{L}+ )?(?:appuntamento|esame|riunione|colloquio|lezione|volo|festa|chiamata|turno)(?!\p{L}).*)$/u,
  ],
  [
    'mention',
    /^(?<what>(?:chiamare|comprare|pagare|scrivere|mandare|inviare|rispondere|pulire|lavare|prenotare|ordinare|riparare|annaffiare|portare|ritirare|stampare|restituire|buttare|fare) .{2,60})$/,
  ],
  // "Call mum", said as to somebody else
  ['mention', /^(?<what>(?:chiama|compra|paga|prenota|ritira|ordina) (?!tutt).{2,60})$/],
];
