import type { ChatLanguage } from './languageOf';

/** What stands around a thing in a sentence and is no part of it, as sources of regular expressions. */
interface MatterWords {
  before?: string;
  after?: string;
  /** How its words change when they stand on a list. */
  forms?: [said: RegExp, listed: string][];
}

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
    new RegExp(said.source.replace('^', "^(?:j(?:e |'))?"), 'iu'),
    listed,
  ]),
  [/^j(?:e |')(\p{L}{2,})e(?!\p{L})/iu, '$1er'],
];
const ITALIAN_FORMS = formsOf(
  'compri comprare, chiami chiamare, paghi pagare, porti portare, mandi mandare, prenoti prenotare, ritiri ritirare, lavi lavare, studi studiare, cerchi cercare, faccia fare, vada andare, prenda prendere, scriva scrivere, metta mettere, finisca finire, pulisca pulire, spedisca spedire, legga leggere, dica dire, risponda rispondere, restituisca restituire, annaffi annaffiare, innaffi innaffiare, stampi stampare, controlli controllare, cambi cambiare, butti buttare, prepari preparare, cucini cucinare, spenga spegnere, accenda accendere, chiuda chiudere, apra aprire, firmi firmare, rinnovi rinnovare, disdica disdire, annulli annullare, confermi confermare, consegni consegnare, passi passare, venga venire, esca uscire, tiri tirare, tolga togliere, stenda stendere, stiri stirare, ordini ordinare, sistemi sistemare, ripari riparare, aggiusti aggiustare, monti montare, ricarichi ricaricare, carichi caricare, scarichi scaricare, versi versare, inviti invitare, saluti salutare, riprenda riprendere, vado andare, andiamo andare, porto portare, mi_vedo vedermi',
);
const SPANISH_FORMS = formsOf(
  'compre comprar, llame llamar, pague pagar, lleve llevar, mande mandar, reserve reservar, limpie limpiar, estudie estudiar, saque sacar, busque buscar, envíe enviar, haga hacer, vaya ir, recoja recoger, ponga poner, escriba escribir, devuelva devolver, responda responder, termine terminar, riegue regar, felicite felicitar, pida pedir, cambie cambiar, hinche hinchar, imprima imprimir, planche planchar, prepare preparar, cocine cocinar, apague apagar, cierre cerrar, abra abrir, encienda encender, cargue cargar, descargue descargar, entregue entregar, firme firmar, renueve renovar, revise revisar, pase pasar, tome tomar, beba beber, coma comer, lea leer, lave lavar, friegue fregar, tienda tender, doble doblar, ordene ordenar, recoloque recolocar, retire retirar, traiga traer, dé dar, deje dejar, mueva mover, saque sacar, corte cortar, arregle arreglar, repare reparar, conteste contestar, avise avisar, pregunte preguntar, confirme confirmar, cancele cancelar, anule anular, solicite solicitar, pinte pintar, monte montar, cuelgue colgar, tire tirar, baje bajar, suba subir, meta meter, eche echar, mire mirar, compruebe comprobar, contrate contratar, invite invitar, visite visitar, acompañe acompañar, quede quedar, salga salir, empiece empezar, acabe acabar, practique practicar, repase repasar, rellene rellenar, barra barrer, aspire aspirar, haya haber, descongele descongelar, hornee hornear, cosa coser, envuelva envolver, cuide cuidar, pasee pasear, bañe bañar, vacune vacunar, quite quitar, mida medir, llene llenar, vacíe vaciar, organice organizar, planifique planificar, apunte apuntar, inscriba inscribir, cobre cobrar, ingrese ingresar, transfiera transferir, devuelva devolver, he_quedado quedar, hemos_quedado quedar',
);
export const TE_ENDINGS = TE_FORMS.map(([said]) => said.replace('(', '(?:')).join('|');

const CHINESE: MatterWords = {
  before:
    '[个個](?![人体體性])(?=.{2})|(?:要?(?:去趟?|要)|得把?|[是的]|有(?:一?[个個场場次])|[请請](?![客假教求款]))(?=.{2})|叫(?=我去)|我(?:[还還]?有|想|(?=[去要得需必]|[和跟](?!.{1,6}的)))',
  after: '(?:的提醒)?一下|的提醒|是|(?<=.{3})了',
  // 「跟小張約好看電影」
  forms: [[/(?<=^[和跟].{1,8})[约約][好了](?:一起)?(?=.)/u, '']],
};

/** What has to be done, and how it stands on a list: "돌려야 돼" is "돌리기". */
const KOREAN_STEMS =
  '눌러 누르, 불러 부르, 골라 고르, 발라 바르, 잘라 자르, 들러 들르, 걸러 거르, 잠가 잠그, 담가 담그, 모아 모으, 구워 굽, 누워 눕, 주워 줍, 도와 돕, 시켜 시키, 지켜 지키, 여 이, 놔 놓, 려 리, 겨 기, 쳐 치, 셔 시, 져 지, 워 우, 줘 주, 와 오, 봐 보, 꺼 끄, 써 쓰, 떠 뜨'
    .split(', ')
    .map((pair) => pair.split(' '))
    .map(([said, stem]): [RegExp, string] => [new RegExp(`${said}야$`), `${stem}기`]);

export const MATTER_WORDS: Record<ChatLanguage, MatterWords> = {
  en: {
    before:
      'let.?s have|we(?:.re| are|.ll be) having|' +
      'to (?:my)?self:?|so|then|an?|to|about|i(?:.ve got| have)|that i(?: have to| need to| should)?|really|finally|just|probably|still|also|(?:(?:the|my) )?(?:reminder|alert|note) (?:to|for|about|of)',
    after:
      "too|as well|also|otherwise .+|gets(?: in)?|(?:at )?(?:the )?same time|(?:to|on|in) (?:my |the )?(?:shopping |grocery )?(?:list|tasks|to-?dos?|calendar)|(?:and |so )?(?:i )?don't (?:let me )?forget(?: about)?(?: it| that)?|is|are|for|by|until|at|remind me(?: (?:of|about) (?:it|that))?",
  },
  de: {
    before:
      "(?:ich )?habe?(?: ich)?(?: jetzt| noch| da)?|haben wir|kommt|kommen|ist|sind|findet|bitte|'?nen?|eine?[nmrs]?|auch|wirklich|endlich|eigentlich|mal|noch|unbedingt|dringend|sache mit|de[nmr]|die|das|daran|dran|dass ich|ans?|(?:(?:die|meine) )?erinnerung (?:an|für)|erinnerung(?= .+ \\p{Ll}+n$)",
    after:
      'sonst .+|lieber|statt|(?:(?:bitte )?(?:das )?nicht )?vergessen|muss|soll|kannst du|können wir|(?:zur )?(?:gleichen?|selben) (?:uhr)?zeit|ist|sind|im|für|von|bis|erinnere? mich(?: dr?an| daran)?',
    forms: [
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
    ],
  },
  fr: {
    before:
      "que|(?:il )?faut(?= \\p{L}+(?:er|ir|re)(?!\\p{L}))|je (?:dois|devrais)|faudra(?:it)? que|j'ai|j'(?!\\p{L}{2,}e(?!\\p{L}))|je(?! \\p{L}{2,}e(?!\\p{L}))|pour(?= l[ae] )|pense[rz]? à|à(?= \\p{L}+(?:er|ir|re)(?!\\p{L}))|de(?! la )|(?:d'|pour )(?=\\p{L}+(?:er|ir|re)(?!\\p{L}))|du|des|de la|une?|aussi|moi|(?:(?:le|mon) )?(?:rappel|alerte) (?:pour|de|d')|rappel(?= :| \\p{L}+(?:er|ir|re)(?!\\p{L}))",
    after:
      "sinon .+|à (?:payer|régler) (?:pour|avant|d'ici)(?: le)?|pour (?:ne )?pas (?:l')?oublier|(?:ne )?me laisse pas oublier|(?:il )?(?:ne )?faut pas que j'oublie|pour|sous|du|de|(?:et )?(?:tu me (?:le )?dis|rappelle[- ](?:l[ea]s?[- ])?moi)|est|c'est|plutôt",
    forms: FRENCH_FORMS,
  },
  es: {
    before:
      '(?:a|en) (?:mi |la )?lista|acu[eé]rdate de|que|tengo(?: que| el| la)?|debo|sin falta|un[oa]?s?|también|de|pa(?:ra)?|lo del?|tenemos|es(?: el)?(?= cumple)|hay que|(?:(?:el|mi) )?(?:recordatorio|aviso|alerta) (?:pa(?:ra)?|del?)',
    after:
      '(?:que )?si no .+|(?:que|porque|pues) (?:(?:luego|ya|me|después) )*cierran?|(?:y )?que no se me olvide|no me dejes olvidarlo|(?:y )?(?:me lo dices|recu[ée]rdame(?:l[oa]s?)?)|para|del?|(?:a|en) (?:mi |la )?lista(?: de la compra| de tareas)?|como (?:muy tarde|máximo|mucho)|a más tardar',
    forms: SPANISH_FORMS,
  },
  it: {
    before:
      "ho(?: la| il| l')?|abbiamo(?: la| il| l')?|è(?: il)?(?= compleanno)|bisogna|(?:alla|nella|sulla) (?:mia )?lista|che devo|che(?= \\p{L}+[ia] )|di|a|un'|un[oa]?|del|della|dei|anche|per(?= \\p{L}+[aei]r[ei](?!\\p{L}))|(?:(?:il|mio) )?(?:promemoria|avviso) (?:per|di|del)",
    after:
      "altrimenti .+|sennò .+|piuttosto|invece|non farmelo dimenticare|ricordame(?:l[oaie]|ne)|ricordami|al più tardi|(?:alla|nella|sulla) (?:mia )?lista(?: della spesa)?|senza falta|per|di|l'?",
    forms: ITALIAN_FORMS,
  },
  vi: {
    before:
      'là|rằng|phải|cần|sẽ|việc|lịch|cả|nhớ|(?:nhắc )?(?:tôi|mình)|nhắc(?! (?:\\p{Lu}|con|mẹ|ba|bố|chồng|vợ|anh|chị|em|bé|ông|bà|sếp|cô|chú|bác|bạn)(?!\\p{L}))|có(?= (?:cuộc |lịch )?(?:hẹn|họp|khám|thi|tiết|ca|buổi|lớp)(?!\\p{L}))',
    after:
      'nha|nhé|nghe|với|giùm|đi|đến|vào danh sách(?: (?:việc cần làm|mua sắm|đi chợ))?(?: của (?:tôi|mình))?|(?:của (?:tôi|mình) )?khởi hành',
  },
  ja: {
    after:
      '(?<=[うくぐすつぬぶむる])ように?|が?な?[のん](?:だけど|ですが|ですけど)|な[のん]で|の?絶対に?(?:忘れる)?|(?:を予約(?:した|して(?:い)?る)|がある)(?:ので|から|ため)|(?<=予約)[がを]?(?:し|[と取]れ|入れ)(?:まし)?た(?:よ|[〜~ー]+)?|(?:が?(?:止まる|終わる))?(?:だ)?から(?:声(?:を)?かけて|教えて|知らせて|呼んで)?|が(?:ある|あります)|(?<=[るただい])ん(?:です|だ)?|です|だ|のこと|って言って|(?<![買払洗使伝習拾誘縫会待持行送作取切売貼塗撮配飾測寄乗帰やら])って|[をはにがの]|(?<!ない)と',
    forms: [
      // What stood between two times: 「来年の3月末までに」
      [/^の\s+|^[〜~]/, ''],
      [/(?<=[^\s!-~])\s+(?=[^\s!-~])/g, ''],
      // 「燃えるゴミは火曜に出す」
      [/は(?=(?:出す|捨てる|払う|買う)$)/, 'を'],
      ...[...TE_FORMS, ...LATER_FORMS, ...TAI_FORMS, ...MUST_FORMS].map(
        ([said, listed]): [RegExp, string] => [new RegExp(`${said}$`, 'u'), listed],
      ),
    ],
  },
  ko: {
    after:
      '(?<=[가-힣])[을를]|(?:이|가) 있으니까|이?니까|(?:이|가) 있(?:어요?|습니다)\\.?|(?<=생일|생신|칠순|팔순|환갑|결혼식|졸업식|모임|약속|시험|수술)이|(?<=잔치|회의?|파티|검사)가| 알림| 있(?:어요?|음)| 예약 ?(?:함|했\\S*|잡(?:았|혔|힘|음)\\S*)|인데|(?<=[가-힣]{2})(?:이에요|예요|입니다|이야)|(?<=오프|휴무|휴가|회의|파티|검사)야|(?<=검침원|[기상]사님|선생님)이|(?<=콩쿠르|대회|발표회)가|(?<=[가-힣])(?<![지가하예다시채성혜주고나조소세정])은|(?<=수거|배출|쓰레기)는',
    forms: [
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
      // "비타민을 먹기"
      [/(?<=[가-힣])[을를](?= \S+기$)/, ''],
    ],
  },
  ...{ zh: CHINESE, 'zh-TW': CHINESE, 'zh-HK': CHINESE },
};
