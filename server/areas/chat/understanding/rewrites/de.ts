import { GREETED, listWith, order, type Rewrite, request } from './rewrite';

const KANNST_DU = '(?:kannst|könntest|würdest) du (?:(?:bitte|mir|mal|noch|eben|kurz) )*';

export const de: Rewrite[] = [
  // "Sonntags 9"
  [/(?<=^(?:(?:mon|diens|donners|frei|sams|sonn)tags|mittwochs|am wochenende) )(?=\d{1,2}$)/giu, 'um '],
  // What is left of a day is all of it.
  [
    /(?<!\p{L})(?:den|der) rest(?= (?:von|für) (?:heute|morgen|(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch)(?!\p{L}))/iu,
    'alles',
  ],
  // "Mittwoch und Freitag um 18:30 Nachhilfe": lessons come every week.
  [
    /(?<!(?:diese[nr]?|nächste[nr]?|kommende[nr]?|jede[nr]?|am|bis|von) )(?<!\p{L})(?=(?:mon|diens|donners|frei|sams|sonn)tag und |mittwoch und )(?=\p{L}+ und (?:(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch) [^.!?]*\d[^.!?]*(?:nachhilfe|unterricht|training|musikschule)(?!\p{L}))/iu,
    'jeden ',
  ],
  GREETED,
  [/^((?:diese|nächste)n? \p{L}+|heute|morgen) nicht[.!]*$/iu, 'nicht $1'],
  [/(?<!\p{L})(?:abends|den abend) (?=(?:vorher|davor|zuvor)(?!\p{L}))/giu, 'am Abend '],
  [/(?<!\p{L})(?:[Kk]önnt?en|[Ww]ürden) (?:Sie|sie(?= (?:mich|mir|bitte)(?!\p{L})))(?!\p{L})/gu, 'kannst du'],
  [/(?<!\p{L})sind Sie(?!\p{L})/gu, 'bist du'],
  // "Erinner mich jeden Sonntagabend ans Packen, ich mach das immer erst um 7 in der Früh"
  [
    /(?<=(?<!\p{L})erinnere? mich [^?;\n]{8,}?), (?:(?:weil |sonst )?ich|sonst \p{L}+ ich|letztes mal) (?:\p{L}+ ){0,3}(?:immer|ständig|jedes mal|ich)(?!\p{L})(?:(?! und )[^?.,;!\n])*[.!]*$/iu,
    '',
  ],
  // "Chasch mer morn am achti säge, dass i …", "erinner mi, dass i …"
  [
    /(?<!\p{L})chasch (?:du )?m(?:er|ir|i|ich) ([^?\n]+?),? (?:säge|erinnere)(?!\p{L})/giu,
    'erinnere mich $1',
  ],
  [/(?<=(?<!\p{L})erinnere? )mi(?!\p{L})/giu, 'mich'],
  [/(?<=(?<!\p{L})dass )i(?!\p{L})/gu, 'ich'],
  [/(?<!\p{L})am (?=(?:vier|füf|sächs|sibn|acht|nün|zän|zwölf)i(?!\p{L}))/giu, 'um '],
  [/(?<!\p{L})Ihnen(?!\p{L})/gu, 'dir'],
  // "Kannst du mich um 9 an die Bank erinnern?", "… das Brot hinzufügen?"
  [
    request(
      `${KANNST_DU}([^!?\\n]+?)(?:( (?:hinzu|ein|auf|ab|an))| )(erinner|weck|setz|(?<=an)leg|lösch|verschieb|verleg|stell|start|merk|trag|hak|füg|notier|(?<=auf)schreib|streich|entfern|änder|pack|kündig|(?<=ab)sag)e?n(?!\\p{L})`,
    ),
    '$3e $1$2$4.',
  ],
  [request(`${KANNST_DU}(ein|auf)?(notier|trag|schreib)e?n(?=,? dass )`), '$2e $1$3.'],
  ...listWith(
    '(?:(?:bitte|kannst du) )*(?:erstelle?|mache?|schreibe?|lege?|ich brauche)(?: mir| bitte)* eine (?:neue )?\\p{L}*liste(?: für [^:,\\n]+?)?(?::| mit)',
    'und',
    '(?:eine?[nmr]?|de[nmr]|die|das|meine[nmr]?)(?= )',
    'setz auf meine liste',
  ),
  // "Erinnere mich daran, die Blumen zu gießen und das Fenster zu schließen"
  [
    /(?<=(?<!\p{L})erinnere? mich(?: [^,;!?\n]+?)??)(?: dr?an| daran)?, (?=(?!und |oder )[^;!?\n]*?zu ?\p{L}+n(?!\p{L}))/giu,
    ' ',
  ],
  [/(?<=n,? und (?:um|am|in|heute|morgen) [^,;!?\n]{1,20}), (?=[^,;!?\n]*?zu ?\p{L}+n(?!\p{L}))/giu, ' '],
  [
    /(?<=(?:zu |\p{L}zu)\p{L}+n)(?:,|,? und) (?=[^,;!?\n]*?(?:zu |\p{L}zu)\p{L}+n(?!\p{L}))(?:(?:de[nmr]|die|das) )?/giu,
    ', ',
  ],
  [order('merken Sie sich'), 'merke dir'],
  [order('nehmen Sie(?: bitte)?'), 'nimm'],
  [
    order(
      '(erinner|weck|setz|lösch|verschieb|verleg|stell|start|zeig|trag|hak|füg|notier|schreib|streich|entfern|änder|pack|kündig|sag)e?n Sie(?: bitte)?(?!\\p{L})',
    ),
    '$1e',
  ],
  // Who has it written down that a medicine was taken says so.
  [
    order(
      '(?:trag|notier|schreib|merk)e?(?: bitte| dir)*(?: ein| auf)?,? dass ich (.+?) (genommen|gegessen|getrunken) habe?(?!\\p{L})',
    ),
    'ich habe $1 $2',
  ],
  [/(?<=(?<!\p{L})(?:auf|zu|in|von|aus) (?:die |meine |der |meiner )?)einkaufs(?:liste|zettel)/giu, 'liste'],
  [/(?<!\p{L})nä(?:chst)?\. ?(?=(?:mo|di|mi|do|fr|sa|so|woche)(?!\p{L})|\p{L}+tag)/giu, 'nächste '],
];
