import { GREETED, listWith, order, type Rewrite, request } from './rewrite';

const KANNST_DU = '(?:kannst|könntest|würdest) du (?:(?:bitte|mir|mal|noch|eben|kurz) )*';

export const de: Rewrite[] = [
  [
    /^(?:bitte )?(?:(?:meine|die) )?(?:ganze )?(?:(?:to-?do|aufgaben)[- ]?)?liste (?:bitte )?(?:leeren|leer ?machen)(?=[\s.!]*$)|^(?:bitte )?leere? (?:bitte )?(?:meine|die) (?:ganze )?(?:(?:to-?do|aufgaben)[- ]?)?liste(?=[\s.!]*$)/iu,
    'lösche alle meine aufgaben',
    'Leere meine Liste',
  ],
  // What was forgotten is still to do, but for what is only told or noted late.
  [
    /(?<=^(?:\p{L}{2,5}[\s,.!]+){0,2})(?:ich )?habe?(?: ich)? (?:(?:ganz|total|voll|wieder|komplett) )*vergessen,? (?=\p{L}+ .*zu)(?!.*(?:sagen|erwähnen|notieren|markieren|nehmen|essen|trinken|abzuhaken|einzutragen)[\s.!]*$)/iu,
    'ich muss ',
    'oh nein ich hab vergessen dave zu schreiben',
  ],
  [
    /(?<!\p{L})ich hatte ((?:die )?reste(?: von gestern(?: abend)?)?)(?!\p{L})/iu,
    'ich hab $1 gegessen',
    'Ich hatte Reste von gestern',
  ],
  [
    /(?<=^(?:(?:mon|diens|donners|frei|sams|sonn)tags|mittwochs|am wochenende) )(?=\d{1,2}$)/giu,
    'um ',
    'Sonntags 9',
  ],
  // What is left of a day is all of it.
  [
    /(?<!\p{L})(?:den|der) rest(?= (?:von|für) (?:heute|morgen|(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch)(?!\p{L}))/iu,
    'alles',
    'Verschieb den Rest von heute auf morgen',
  ],
  // Lessons come every week.
  [
    /(?<!(?:diese[nr]?|nächste[nr]?|kommende[nr]?|jede[nr]?|am|bis|von) )(?<!\p{L})(?=(?:mon|diens|donners|frei|sams|sonn)tag und |mittwoch und )(?=\p{L}+ und (?:(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch) [^.!?]*\d[^.!?]*(?:nachhilfe|unterricht|training|musikschule)(?!\p{L}))/iu,
    'jeden ',
    'Mittwoch und Freitag um 18:30 Nachhilfe',
  ],
  [GREETED, '', 'Guten Morgen, erinnere mich um 10 an den Müll', 'Morgen. Bin grad erst wach'],
  [/^((?:diese|nächste)n? \p{L}+|heute|morgen) nicht[.!]*$/iu, 'nicht $1', 'Diese Woche nicht'],
  [
    /(?<!\p{L})(?:abends|den abend) (?=(?:vorher|davor|zuvor)(?!\p{L}))/giu,
    'am Abend ',
    'Erinnere mich abends vorher',
  ],
  [
    /(?<!\p{L})(?:[Kk]önnt?en|[Ww]ürden) (?:Sie|sie(?= (?:mich|mir|bitte)(?!\p{L})))(?!\p{L})/gu,
    'kannst du',
    'Könnten Sie mich um neun wecken?',
  ],
  [/(?<!\p{L})sind Sie(?!\p{L})/gu, 'bist du', 'Was sind Sie eigentlich?'],
  [
    /(?<=(?<!\p{L})erinnere? mich [^?;\n]{8,}?), (?:(?:weil |sonst )?ich|sonst \p{L}+ ich|letztes mal) (?:\p{L}+ ){0,3}(?:immer|ständig|jedes mal|ich)(?!\p{L})(?:(?! und )[^?.,;!\n])*[.!]*$/iu,
    '',
    'Erinner mich jeden Sonntagabend ans Packen, ich mach das immer erst um 7 in der Früh',
  ],
  [
    /(?<!\p{L})chasch (?:du )?m(?:er|ir|i|ich) ([^?\n]+?),? (?:säge|erinnere)(?!\p{L})/giu,
    'erinnere mich $1',
    'Chasch mer morn am achti säge, dass i d Wösch ufhänke söll?',
  ],
  [/(?<=(?<!\p{L})erinnere? )mi(?!\p{L})/giu, 'mich', 'Erinner mi morgen um vier an die Oma'],
  [/(?<=(?<!\p{L})dass )i(?!\p{L})/gu, 'ich', 'Sag mir um fünf Bescheid, dass i den Ofen ausschalt'],
  [
    /(?<!\p{L})am (?=(?:vier|füf|sächs|sibn|acht|nün|zän|zwölf)i(?!\p{L}))/giu,
    'um ',
    'De Chor isch am Mäntig am achti',
  ],
  [/(?<!\p{L})Ihnen(?!\p{L})/gu, 'dir', 'Ich wünsche Ihnen schöne Feiertage'],
  [
    request(
      `${KANNST_DU}([^!?\\n]+?)(?:( (?:hinzu|ein|auf|ab|an))| )(erinner|weck|setz|(?<=an)leg|lösch|verschieb|verleg|stell|start|merk|trag|hak|füg|notier|(?<=auf)schreib|streich|entfern|änder|pack|kündig|(?<=ab)sag)e?n(?!\\p{L})`,
    ),
    '$3e $1$2$4.',
    'Kannst du mich um 9 an die Bank erinnern?',
    'Kannst du das Brot hinzufügen?',
  ],
  [
    request(`${KANNST_DU}(ein|auf)?(notier|trag|schreib)e?n(?=,? dass )`),
    '$2e $1$3.',
    'Kannst du notieren, dass ich fünf Stunden geschlafen habe?',
  ],
  ...listWith(
    '(?:(?:bitte|kannst du) )*(?:erstelle?|mache?|schreibe?|lege?|ich brauche)(?: mir| bitte)* eine (?:neue )?\\p{L}*liste(?: für [^:,\\n]+?)?(?::| mit)',
    'und',
    '(?:eine?[nmr]?|de[nmr]|die|das|meine[nmr]?)(?= )',
    'setz auf meine liste',
    'Erstelle eine Packliste mit einem Handtuch, Socken und einem Buch',
  ),
  [
    /(?<=(?<!\p{L})erinnere? mich(?: [^,;!?\n]+?)??)(?: dr?an| daran)?, (?=(?!und |oder )[^;!?\n]*?zu ?\p{L}+n(?!\p{L}))/giu,
    ' ',
    'Erinnere mich daran, die Blumen zu gießen und das Fenster zu schließen',
  ],
  [
    /(?<=n,? und (?:um|am|in|heute|morgen) [^,;!?\n]{1,20}), (?=[^,;!?\n]*?zu ?\p{L}+n(?!\p{L}))/giu,
    ' ',
    'Erinnere mich um 9 Uhr, die Apotheke anzurufen, und um 11 Uhr, Oma abzuholen',
  ],
  [
    /(?<=(?:zu |\p{L}zu)\p{L}+n)(?:,|,? und) (?=[^,;!?\n]*?(?:zu |\p{L}zu)\p{L}+n(?!\p{L}))(?:(?:de[nmr]|die|das) )?/giu,
    ', ',
    'Erinnere mich heute um 20 Uhr, die Kerzen auszumachen und das Handy aufzuladen',
  ],
  [order('merken Sie sich'), 'merke dir', 'Merken Sie sich, dass ich kein Penicillin vertrage'],
  [order('nehmen Sie(?: bitte)?'), 'nimm', 'Nehmen Sie bitte die Butter von der Liste'],
  [
    order(
      '(erinner|weck|setz|lösch|verschieb|verleg|stell|start|zeig|trag|hak|füg|notier|schreib|streich|entfern|änder|pack|kündig|sag)e?n Sie(?: bitte)?(?!\\p{L})',
    ),
    '$1e',
    'Notieren Sie bitte: Milch kaufen',
  ],
  // Who has it written down that a medicine was taken says so.
  [
    order(
      '(?:trag|notier|schreib|merk)e?(?: bitte| dir)*(?: ein| auf)?,? dass ich (.+?) (genommen|gegessen|getrunken) habe?(?!\\p{L})',
    ),
    'ich habe $1 $2',
    'Notier, dass ich Ibuprofen genommen habe',
  ],
  [
    /(?<=(?<!\p{L})(?:auf|zu|in|von|aus) (?:die |meine |der |meiner )?)einkaufs(?:liste|zettel)/giu,
    'liste',
    'Milch auf die Einkaufsliste',
  ],
  [
    /(?<!\p{L})nä(?:chst)?\. ?(?=(?:mo|di|mi|do|fr|sa|so|woche)(?!\p{L})|\p{L}+tag)/giu,
    'nächste ',
    'Fototermin nä. Sonntag',
  ],
  [
    /^((?!was |wer |wann ).+?) (?:ist|sind) (?:schon |jetzt |alle )*(gekauft|besorgt|eingekauft)[.!]*$/iu,
    'ich habe $1 $2',
    'Eier und Katzenfutter sind gekauft',
  ],
  [
    /(?<=(?<!\d)\d ?(?:h|std\.?|stunden?) )(\d\d)(?=$|[.!,]| (?:an|für)(?!\p{L}))/giu,
    '$1 minuten',
    'Timer 1 Std 10',
  ],
  [
    /(?<=(?<!\p{L})alles) (?:auf|von) der (?:einkaufs)?liste(?= (?:außer|bis auf)(?!\p{L}))/giu,
    '',
    'Hab alles von der Liste außer Brot',
  ],
];
