import type { ChatLanguage } from './languageOf';

/** How a thing to do ends when another follows it: 「花を買って、…」. */
const TE_FORMS: [said: string, listed: string][] = [
  ['([買払洗使伝習拾誘縫会]|もら)って', '$1う'],
  ['([待持])って', '$1つ'],
  ['行って', '行く'],
  ['([送作取切売貼塗撮配飾測寄乗帰]|や)って', '$1る'],
  ['([書置拭焼磨])いて', '$1く'],
  ['([出返直探干消貸回渡戻]|冷や)して', '$1す'],
  ['([読飲頼包積畳]|申し込)んで', '$1む'],
  ['(片付け|届け|借り|空け)て', '$1る'],
  ['([\\p{Script=Han}ァ-ヶー]{2})して', '$1する'],
];

/** The same where only a name is left; 「〜を教えて」 is an order. */
const LATER_FORMS: [said: string, listed: string][] = [
  ['(?<=[をにへで].{0,4}[えけせてねべめれげぜ])て', 'る'],
  ['([呼運選])んで', '$1ぶ'],
  ['行こう(?:かな)?', '行く'],
  ['(?<=家に)い', 'いる'],
  ['(?<=ドラマ|テレビ|映画|アニメ|番組|試合|動画|配信|を)見', '見る'],
];

/** How a stem and the plain form of its verb end. */
function stemsBefore(ending: string, pairs: string): [said: string, listed: string][] {
  return pairs.split(' ').map(([stem, plain]) => [`${stem}${ending}`, `${plain}`]);
}

/** What somebody wants to do, or will: 「本を読みたい」, 「迎えに行きます」. */
const WILL = '(?:たい|ます)';
const TAI_FORMS: [said: string, listed: string][] = [
  ['を?(?:続け|やり|頑張り|がんばり)たい', ''],
  [`(てみ|起き|着|降り|[えけせてねべめれげぜで])${WILL}`, '$1る'],
  [`(?<=(?:^|\\P{Script=Han})\\p{Script=Han})し${WILL}`, 'す'],
  [`(?<=落と|増や|減ら|伸ば|過ご|動か|こな|済ま)し${WILL}`, 'す'],
  [`し${WILL}`, 'する'],
  ...stemsBefore(WILL, 'いう きく ぎぐ ちつ びぶ みむ りる'),
];

/** What somebody has to do: 「パンを買わなきゃ」. */
const MUST =
  'な(?:きゃ|いと|くちゃ|くては|ければ)(?:(?:なら|なり|いけ)(?:ない|ません)|あかん)?(?:んです|んだ?|ねん|の)?(?:から|ので|けど)?';
const MUST_FORMS: [said: string, listed: string][] = [
  [`し${MUST}`, ''],
  ...stemsBefore(MUST, 'わう かく がぐ さす たつ ばぶ まむ らる'),
  [MUST, 'る'],
  // Where the name ends within the verb: 「本を返さ」
  ...stemsBefore('', 'わう かく がぐ さす たつ ばぶ まむ らる').map(([said, listed]): [string, string] => [
    `(?<=[をにへで]\\p{Script=Han}{1,2})${said}`,
    listed,
  ]),
];

/** How verbs stand behind "il faut que je", "bisogna che" and "hace falta que". */
const formsOf = (pairs: string): [RegExp, string][] =>
  pairs
    .split(', ')
    .map((pair) => pair.split(' '))
    .map(([said = '', listed = '']) => [new RegExp(`^${said.replace('_', ' ')}(?!\\p{L})`, 'iu'), listed]);
const FRENCH_VERBS = formsOf(
  'fasse faire, prenne prendre, rende rendre, aille aller, mette mettre, écrive écrire, finisse finir, lise lire, dise dire, vende vendre, réponde répondre, descende descendre, sorte sortir, parte partir, vienne venir, achète acheter, appelle appeler, rappelle rappeler, paie payer, paye payer, envoie envoyer, nettoie nettoyer, essuie essuyer, range ranger, lave laver, récupère récupérer, cherche chercher, jette jeter, emmène emmener, répare réparer, imprime imprimer, termine terminer, arrose arroser, aie avoir, sois être, boive boire, tienne tenir, revienne revenir, reprenne reprendre, remette remettre, apprenne apprendre, inscrive inscrire, remplisse remplir, ouvre ouvrir, conduise conduire, renouvelle renouveler, promène promener, relève relever, achève achever, amène amener, ramène ramener, rachète racheter, pèse peser, gère gérer, répète répéter',
);
/** "Il faut que je fasse …", "… que j'apporte …" */
const FRENCH_FORMS: [RegExp, string][] = [
  ...FRENCH_VERBS.map(([said, listed]): [RegExp, string] => [
    // Many write "jachete".
    new RegExp(said.source.replace('^', "^(?:j(?:e |'?))?").replace(/è/g, '[eè]'), 'iu'),
    listed,
  ]),
  // "Que je prévienne", "que je m'occupe"
  [/^j(?:e |')(\p{L}*)ienne(?!\p{L})/iu, '$1enir'],
  [/^(?:je )?m['’](?!\p{L}*ive(?!\p{L}))(\p{L}{2,})e(?!\p{L})/iu, "m'$1er"],
  [/^j(?:e |')(\p{L}{2,})e(?!\p{L})/iu, '$1er'],
];
const ITALIAN_FORMS = formsOf(
  'compri comprare, chiami chiamare, paghi pagare, porti portare, mandi mandare, prenoti prenotare, ritiri ritirare, lavi lavare, studi studiare, cerchi cercare, faccia fare, vada andare, prenda prendere, scriva scrivere, metta mettere, finisca finire, pulisca pulire, spedisca spedire, legga leggere, dica dire, risponda rispondere, restituisca restituire, annaffi annaffiare, innaffi innaffiare, stampi stampare, controlli controllare, cambi cambiare, butti buttare, prepari preparare, cucini cucinare, spenga spegnere, accenda accendere, chiuda chiudere, apra aprire, firmi firmare, rinnovi rinnovare, disdica disdire, annulli annullare, confermi confermare, consegni consegnare, passi passare, venga venire, esca uscire, tiri tirare, tolga togliere, stenda stendere, stiri stirare, ordini ordinare, sistemi sistemare, ripari riparare, aggiusti aggiustare, monti montare, ricarichi ricaricare, carichi caricare, scarichi scaricare, versi versare, inviti invitare, saluti salutare, riprenda riprendere, vado andare, andiamo andare, porto portare, mi_vedo vedermi',
);
const SPANISH_FORMS = formsOf(
  'compre comprar, llame llamar, pague pagar, lleve llevar, mande mandar, reserve reservar, limpie limpiar, estudie estudiar, saque sacar, busque buscar, envíe enviar, haga hacer, vaya ir, recoja recoger, ponga poner, escriba escribir, devuelva devolver, responda responder, termine terminar, riegue regar, felicite felicitar, pida pedir, cambie cambiar, hinche hinchar, imprima imprimir, planche planchar, prepare preparar, cocine cocinar, apague apagar, cierre cerrar, abra abrir, encienda encender, cargue cargar, descargue descargar, entregue entregar, firme firmar, renueve renovar, revise revisar, pase pasar, tome tomar, beba beber, coma comer, lea leer, lave lavar, friegue fregar, tienda tender, doble doblar, ordene ordenar, recoloque recolocar, retire retirar, traiga traer, dé dar, deje dejar, mueva mover, saque sacar, corte cortar, arregle arreglar, repare reparar, conteste contestar, avise avisar, pregunte preguntar, confirme confirmar, cancele cancelar, anule anular, solicite solicitar, pinte pintar, monte montar, cuelgue colgar, tire tirar, baje bajar, suba subir, meta meter, eche echar, mire mirar, compruebe comprobar, contrate contratar, invite invitar, visite visitar, acompañe acompañar, quede quedar, salga salir, empiece empezar, acabe acabar, practique practicar, repase repasar, rellene rellenar, barra barrer, aspire aspirar, haya haber, descongele descongelar, hornee hornear, cosa coser, envuelva envolver, cuide cuidar, pasee pasear, bañe bañar, vacune vacunar, quite quitar, mida medir, llene llenar, vacíe vaciar, organice organizar, planifique planificar, apunte apuntar, inscriba inscribir, cobre cobrar, ingrese ingresar, transfiera transferir, devuelva devolver, he_quedado quedar, hemos_quedado quedar',
);
export const TE_ENDINGS = TE_FORMS.map(([said]) => said.replace('(', '(?:')).join('|');

const CHINESE: [RegExp, string][] = [
  // 「跟小張約好看電影」
  [/(?<=^[和跟].{1,8})[约約][好了](?:一起)?(?=.)/u, ''],
  // 「跟小美说了把海报带给她」
  [/^[和跟](.{1,6}?)[说說]好?了[要会會]?(?=..)/u, '$1：'],
];

/** What has to be done, and how it stands on a list: "돌려야 돼" is "돌리기". */
const KOREAN_STEMS =
  '눌러 누르, 불러 부르, 골라 고르, 발라 바르, 잘라 자르, 들러 들르, 걸러 거르, 잠가 잠그, 담가 담그, 모아 모으, 구워 굽, 누워 눕, 주워 줍, 도와 돕, 시켜 시키, 지켜 지키, 여 이, 놔 놓, 려 리, 겨 기, 쳐 치, 셔 시, 져 지, 워 우, 줘 주, 와 오, 봐 보, 꺼 끄, 써 쓰, 떠 뜨'
    .split(', ')
    .map((pair) => pair.split(' '))
    .map(([said, stem]): [RegExp, string] => [new RegExp(`${said}야$`), `${stem}기`]);

/** "I'm calling mom", "I'll call mom" */
const ENGLISH_FORMS: [RegExp, string][] = [
  [/^i(?:['’]?m| am) (?:going to|gonna) (?=\p{L})|^i(?:['’]ll| will) (?=\p{L})/iu, ''],
  [
    /^i(?:['’]?m| am) (call|ring|text|email|pay|buy|clean|book|finish|fix|water|wash|send|order|return|pick|cook|meet|visit|help|do)ing(?!\p{L})/iu,
    '$1',
  ],
  [/^i(?:['’]?m| am) (phon|writ|mak|tak|bak|driv|mov)ing(?!\p{L})/iu, '$1e'],
];

/** To whom somebody has said that they will: "I promised Sam to fix his bike" is "Sam: fix his bike". */
export const PROMISES: { [language in ChatLanguage]?: [said: RegExp, listed: string][] } = {
  en: [[/^i (?:told|promised) (.{2,25}?) (?:that )?(?:i(?:['’]?(?:d|ll)| will| would)|to) /iu, '$1: ']],
  de: [
    [/^(.{2,25}?) (?:gesagt|versprochen),? dass ich (.+e)$/iu, '$1: $2n'],
    [/^(.{2,25}?) versprochen,? (?=.+n$)/iu, '$1: '],
    [/^(?:\p{L}+ )?\p{L}+ (?:will|möchte),? dass ich (?:de[nmr] |die |das )?(.+e)$/iu, '$1n'],
  ],
  fr: [[/^(?:dit|promis) (?:à |aux? )(.{2,25}?) (?:que (?:je |j')|de |d')/iu, '$1: ']],
  es: [[/^les? (?:he (?:dicho|prometido)|dije|prometí) a(?:l| las?| los)? (.{2,25}?) que /iu, '$1: ']],
  it: [[/^(?:detto|promesso) a(?:l|lla|llo|i|gli|lle)? (.{2,25}?) (?:che|di) /iu, '$1: ']],
  vi: [[/^(?:đã )?(?:hứa|nói) với (.{2,25}?) (?:là|rằng) (?:sẽ )?/iu, '$1: ']],
};

/** How the words of a thing change when they stand on a list. */
export const FORMS: { [language in ChatLanguage]?: [said: RegExp, listed: string][] } = {
  en: ENGLISH_FORMS,
  de: [
    [
      /(?<!\p{L})((?:her|hin|r)?(?:an|auf|ab|ein|aus|um|unter|über)|mit|vor|vorbei|zurück|weg|los|nach|hin|her|fertig|hoch|zu|zusammen|fest|frei|bereit|weiter|wieder|durch|bei|heim|voll|leer|sauber|warm|kalt|klar|statt|teil|kennen|spazieren)zu(?!gs|füg)(\p{L}+n)(?!\p{L})/gu,
      '$1$2',
    ],
    // "Am Samstag treffe ich mich mit Jonas", "morgen hole ich Oma ab"
    [/^(?:ich treffe|treffe ich) mich /iu, 'Treffen '],
    [/^(?:wir treffen|treffen wir) uns /iu, 'Treffen '],
    [
      /^(?:ich )?(geh|fahr|flieg|hol|bring|besuch|koch|back|putz|kauf|ruf)e (?:ich )?(?:de[nmr] |die |das |meine?[nr]? )?(.+?)(?: (ab|an|auf|aus|ein|mit|vorbei|weg|zurück|raus|rein|runter|hoch))?$/iu,
      '$2 $3$1en',
    ],
    [/(^|\s)zu (\p{Ll}+n)$/u, '$1$2'],
    // "Jonas muss ich noch Bescheid sagen"
    [/(?<=\p{L}) (?:muss|soll|sollte) ich (?:(?:noch|auch|unbedingt|dringend) )*(?=\p{L})/iu, ' '],
    // "Dass ich los muss"
    [/^los$/iu, 'losgehen'],
  ],
  fr: FRENCH_FORMS,
  es: SPANISH_FORMS,
  it: ITALIAN_FORMS,
  ja: [
    // What stood between two times: 「来年の3月末までに」
    [/^の\s+|^[〜~]/, ''],
    [/(?<=[^\s!-~])\s+(?=[^\s!-~])/g, ''],
    // 「燃えるゴミは火曜に出す」
    [/は(?=(?:出す|捨てる|払う|買う)$)/, 'を'],
    ...[...TE_FORMS, ...LATER_FORMS, ...TAI_FORMS, ...MUST_FORMS].map(([said, listed]): [RegExp, string] => [
      new RegExp(`${said}$`, 'u'),
      listed,
    ]),
  ],
  ko: [
    [/(?<=[가-힣])\.$|^안에 |^\d+일이 | 낮$/g, ''],
    [/(?<=^| )[좀꼭] | [좀꼭]$/g, ''],
    [/^(?:[이가] ?)?되면 |^지금부터 |^바로 |^이번 ?주는 |^내년(?:에)? (?!초)/, ''],
    // "면허 갱신하러 (가야 해)", "드라마 보게 (알려줘)", "(매일) 스트레칭하(는 습관)"
    [/(?<=[하보사타]|[가-힣]으)러$/, '러 가기'],
    [/(?<=(?:^|[\s가-힣])[보받])게$/, '기'],
    [/(?<=[가-힣]{2}(?<!축))하$/, '하기'],
    [/비워 ?(?:둬|놔)$/, '비워두기'],
    [/(?<=신청|주문|접수|예매)해 ?(?:놨|뒀)(?:어요?|음|다)$/, ''],
    [/(?<=[보하] ?러 )가자$/, '가기'],
    [/^(?:([쌀빵김꿀귤콩햄술떡껌잼])이|([파무배])가)$/, '$1$2'],
    [/(?<=[치안내외부아]과|병원|회의|파티|요가|검사|스터디|알바|과외|약속|미팅|시험|모임)이?라고$/, ''],
    [
      /(?<=\s)(외우|마시|걷|읽|먹|치우|챙기|배우|씻|닦|줄이|끊|일어나|모으|만들|비우|채우|들르|보내)$/,
      '$1기',
    ],
    [/(?<=(?:토익|토플|텝스|수능) ?\d{2,3})$/, '점'],
    [/(?<=기)(?:야|예요|이에요|입니다)$/, ''],
    [/(?<=야) ?(?:[합됩]니다|[함됨]|지|(?:[돼되하]|해)(?:는데(?:[ ,.]+.{1,12})?|서|요|지)?)$/, ''],
    [/고 ?싶(?:어요?|다|은데)$/, '고'],
    [/는 ?(?:[게것거걸]|일정|약속)(?: 잊지 않게)?$/, '기'],
    [/(?<=[걷읽쓰먹시하])는$/, '기'],
    [/(?<=[\s\d](?![창광최보사참재신경])[가-힣])고$/, '기'],
    [/하(?:고|라고)$|해야$/, '하기'],
    [/할 ?(?:거야|게)$/, '하기'],
    [/을 ?거야$/, '기'],
    ...KOREAN_STEMS,
    [/(?<=[가-힣])(?:[어아]야|으?라고|야)$/, '기'],
    [/(?<=[가-힣]{2})고$/, '기'],
    // A car's is an accident.
    [/(?<!교통|접촉|차량|자동차|안전) 사고$/, ' 사기'],
    // "비타민을 먹기"
    [/(?<=[가-힣])[을를](?= \S+기$)/, ''],
  ],
  ...{ zh: CHINESE, 'zh-TW': CHINESE, 'zh-HK': CHINESE },
};
