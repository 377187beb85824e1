import type { ChatLanguage } from './languageOf';

/** How somebody tells the assistant what to know of them, as sources of regular expressions. */
interface MemoryWords {
  /** An order, and what joins it with the sentence that follows: "remember that …". */
  remember: string;
  forget: string;
  that: string;
  /** A sentence that needs no "that", as it can only be about them. */
  self: string;
  /** The order as it follows the sentence, what joins them, and how the sentence begins: "I like tea, remember that". */
  afterwards: string;
  join?: string;
  told: string;
  /** Everything is to be forgotten, or told. */
  all: string;
  list: string;
}

const CHINESE: MemoryWords = {
  remember: '你?(?:(?:[帮幫]我|要)?[记記](?:住|得|一?下)|[帮幫]我[记記])',
  forget: '你?(?:可以)?(?:忘[了掉记記]|[别別][记記])',
  that: '(?!)',
  self: '[我咱].+|(?!把).+在.+[那里裡边邊上]|(?!.*[把要去]).*[停放]在.+|(?!.*[改换換]).*(?:密[码碼]|[号號][码碼]|[车車][位牌]|代[码碼]|wifi)(?:是|[:：\\s]*(?=\\w*\\d)).+',
  afterwards: '你?(?:[帮幫]我|要)?[记記](?:住|得|一?下)(?:[这這][个個点點])?[哦喔啊了]?',
  join: '[，,。\\s]*',
  told: '[我咱]|(?!.*[把要去]).*(?:[停放]在|密[码碼]|[号號][码碼]|[车車]位)',
  all: '(?:[忘删刪清].*(?:[关關][于於]|[有对對][关關]?)我|把.*我.*[忘删刪清]|[忘删刪清].*我的(?:一切|[记記][忆憶])).*',
  list: '(?:你.*(?:[记記]|知道|[了瞭]解).*我.*(?:什[么麼]|哪些|多少)|(?:[关關][于於])我.*(?:什[么麼]|哪些|多少)|你[对對]我.*[了瞭]解.*)',
};

export const MEMORY_WORDS: Record<ChatLanguage, MemoryWords> = {
  en: {
    remember:
      "(?:i want you to |you should |you can )?(?:remember|note|know|memori[sz]e|(?:keep|bear) in mind|don't (?:let me )?forget|make a note|(?:write|jot|put)(?: it)? down|(?:put|write|keep)(?: it)? in (?:my|the|your) notes)(?: this)?(?: for (?:me|later|next time|the future))?",
    forget: "forget|don't remember|stop remembering",
    that: 'that',
    self: "(?:i|i'm) .+|my .+ (?:is|are|has|likes|loves|hates|lives|works) .+|(?!to |call |pay )(?:\\S+ ){0,3}(?:code|password|pin|combination|parking|locker|level|row)(?!\\p{L}).*\\d.*",
    afterwards:
      "(?:so )?(?:remember|note|memori[sz]e|keep in mind|don't (?:let me )?forget) (?:that|this|it)|keep (?:that|this|it) in mind",
    join: "(?:\\s*[,;.:!]\\s*|(?<=\\d) | (?=don't let me))",
    told: "i|i'm|i've|my|we|our|the(?= .+ (?:is|are) )",
    all: '(?:forget|delete|erase|clear|wipe|remove) (?:(?:everything|all|anything).* about me|(?:all )?(?:of )?(?:my|your|the) memor(?:y|ies).*)',
    list: '(?:what|show|list|tell).* you (?:know|remember|learn).*about me.*|(?:show|list|tell)(?: me)?(?: all)? (?:my|your) memories.*',
  },
  de: {
    remember:
      '(?:merk[es]?|notiere?|schreibe?(?: dir| mir| bitte| mal)*(?: auf| in (?:die|meine|deine) notizen)|halte? fest|behalte?|denke?|vergiss(?= nicht)|wisse|dir(?: bitte)? (?:merken|notieren))(?: es)?(?: dir)?(?: bitte| mal| nicht| daran| dran| im kopf)*',
    forget: 'vergiss(?: bitte| wieder)?',
    that: 'dass',
    self: 'ich .+|meine? .+? (?:ist|heißt|hat|mag|wohnt) .+|(?:der|die|das) \\S+ (?:liegt|steht|gehört) .+|(?:\\S+ ){0,2}\\p{L}*(?:code|pin|passwort|parkdeck|parkhaus|parkplatz|stellplatz|schließfach|spind)(?!\\p{L}).*\\d.*',
    afterwards:
      "(?:merke?(?:'?s| es)? dir(?: das| es)?|das (?:kannst|solltest|musst) du dir merken|vergiss (?:das|es) nicht|notiere?(?:'?s| es| das)? dir(?: das)?)(?: bitte| mal| gut)*",
    told: 'ich|mir|mich|wir|uns|meine?|unsere?|(?:der|die|das)(?= .+ (?:liegt|steht|hängt|heißt|gehört) | \\S*(?:code|pin|passwort|nummer) )',
    all: '(?:vergiss|lösche?).* (?:alles.* (?:über mich|von mir)|erinnerungen).*|alles.* (?:über mich|von mir).* (?:vergessen|löschen)',
    list: 'was (?:weißt|weisst|hast) du .*(?:über mich|von mir).*',
  },
  fr: {
    remember:
      "(?:souviens-toi|te souvenir|rappelle-toi|te rappeler|retiens|retenir|noter?|garder? en tête|n'oublie pas|mémoriser?|sache|écris|marque|mets)(?: bien)?(?: (?:dans|en) (?:(?:les|mes|tes) )?notes?)?",
    forget: 'oublie',
    that: "que|qu'",
    self: "(?:je |j').+|(?:(?:le|la|mon|ma) )?(?:code|mot de passe|numéro|digicode|place)(?!\\p{L}).*\\d.*",
    afterwards:
      "souviens-t'en|souviens-toi de ça|rappelle-t'en|(?:retiens|note)(?:-le|(?: bien)? ça)|n'oublie pas ça|ne l'oublie pas|garde(?:-le| ça) en tête",
    told: "j'|je|mon|ma|mes|nous|notre|nos|(?:le|la|les|l')(?= ?.+ (?:est|sont|c'est) )",
    all: '(?:oublier?|effacer?|supprimer?) (?:tout.* (?:moi|mon sujet)|(?:tous )?(?:tes|mes|les) souvenirs.*)',
    list: "(?:que|qu'est-ce que tu) (?:sais|retiens|as retenu).* moi|de quoi te souviens-tu.* moi",
  },
  es: {
    remember:
      '(?:recuerda|recordar|acuérdate(?: de)?|acordarte(?: de)?|ten(?:er)? en cuenta|ap[uú]nta(?:r|te|me)?|an[oó]ta(?:r|te|me)?|escribe|pon|memorizar?|no olvides|no te olvides de)(?: bien)?(?: en (?:las|mis|tus) notas)?',
    forget: 'olvida|olvídate de',
    that: 'que',
    self: '(?:(?:el|la|mi) )?(?:código|clave|contraseña|pin|número|plaza)(?!\\p{L}).*\\d.*',
    afterwards:
      'recuérdalo|apúntalo|anótalo|tenlo en cuenta|no lo olvides|(?:recuerda|apunta|anota|acuérdate de) (?:eso|esto)',
    told: '\\S+',
    all: '(?:olvid\\p{L}*|borrar?|eliminar?)(?: de)? (?:todo.* mí|(?:todos )?(?:tus|mis|los) recuerdos.*)',
    list: 'qué (?:sabes|recuerdas|has aprendido) .*mí',
  },
  it: {
    remember:
      '(?:ricorda(?:ti|re|rti)?|(?:tieni|tenere) (?:a mente|presente)|annota(?:ti|re|rti)?|appunta(?:ti|re|rti)?|segna(?:ti|re|rti)?|scrivi(?:ti)?|metti|memorizza(?:re)?|non dimenticar(?:e|ti)|sappi)(?: bene)?(?: nelle (?:mie |tue )?note)?',
    forget: '(?:dimentica|scorda)(?:ti)?',
    that: 'che',
    self: '(?:(?:il|la) )?(?:(?:mio|mia) )?(?:codice|password|pin|numero|posto)(?!\\p{L}).*\\d.*',
    afterwards:
      'ricordal[oa]|ricordatelo|segnatelo|annotalo|tienilo a mente|non dimenticarlo|(?:ricordati|ricorda|segnati)(?: di)? (?:questo|quello)',
    told: '\\S+',
    all: '(?:dimentica|scorda|cancella|elimina)(?:re)? (?:tutto.* me|(?:tutti )?(?:i )?(?:tuoi |miei )?ricordi.*)',
    list: '(?:che )?cosa (?:sai|ricordi|hai imparato) .*me',
  },
  vi: {
    remember:
      '(?:bạn )?(?:ghi nhớ|nhớ|lưu ý|ghi lại|note lại|(?:ghi|viết)(?: lại)? vào (?:ghi chú|sổ)|đừng quên)(?: (?:giúp|giùm|dùm|hộ)(?: (?:mình|tôi|em))?)?',
    forget: '(?:hãy )?quên(?: việc)?',
    that: 'rằng|là',
    self: '(?:pass|mật khẩu|mã) .+ là .+|(?:mình|tôi) (?:là|không|thích|ghét|ăn|sống|bị|dị ứng|có) .+',
    afterwards:
      '(?:ghi nhớ|nhớ|lưu ý)(?: lấy)?(?: (?:điều|chuyện) (?:này|đó))?(?: (?:giúp|giùm|dùm|hộ)(?: (?:mình|tôi|em))?)?',
    told: 'mình|tôi|em|pass|mật khẩu|mã|chìa khóa|xe',
    all: '(?:quên|xóa|xoá) .*về (?:mình|tôi|em).*',
    list: '(?:bạn )?(?:biết|nhớ).* gì về (?:mình|tôi).*',
  },
  ja: {
    remember: '(?:これを?)?覚えて(?:おいて)?(?:ください|ね)?',
    forget: '(?!)',
    that: '(?!)',
    self: '(?:私|僕|俺|わたし|うち).+',
    afterwards:
      '(?:これ|それ)?(?:を|は)?(?:ちゃんと)?(?:覚え(?:て(?:おいて|いて|て)?|といて)(?:くれる|ほしい)?|(?:もう)?(?<forget>忘れて)(?:いいよ)?)(?:ください|ね)?',
    join: '(?:という)?(?:こと|の)?(?:と|って|を|は|から|ので)?[、。\\s]*',
    told: '.',
    all: '(?:(?:全部|すべて|全て).*(?:私|僕|俺|わたし)|(?:私|僕|俺|わたし).*(?:全部|ぜんぶ|すべて|全て)).*(?:忘れ|消し|削除し)て',
    list: '(?:私|僕|俺|わたし)(?:のこと|について).*(?:何|なに|どんな).*(?:覚えて|知って).*',
  },
  ko: {
    remember: '(?:이거 |이걸 )?기억해\\s*(?:줘|둬|주세요|두세요)?요?',
    forget: '(?!)',
    that: '(?!)',
    self: '(?:나|난|저|전|내|제).+',
    afterwards:
      '(?:(?:이거|이걸|그거|그걸|꼭|잘) )*(?:기억해|(?<forget>잊어))\\s*(?:줘|둬|주세요|두세요|줄래|버려)?요?',
    join: '(?:(?:이?라|(?<=다))(?:고 한|고|는)|인|(?<=\\d)(?:이?야|임|이에요|예요)|(?<=[았었했꿨]어))?(?: (?:걸|것을|거|것|건))?[\\s,.]*',
    told: '나|난|저|전|내|제|.+[는은](?= (?:거|걸|것|\\S*\\d))|(?:\\S+ )+(?:비번|비밀번호|번호|암호)',
    all: '(?:(?:나|저)에 (?:대[한해]|관한).*|내 기억.*)(?:잊어|지워|삭제해) ?(?:줘|버려|주세요)?요?',
    list: '(?:나|저)(?:에 대해서?|에 관해서?|를|을)\\s*(?:뭘|뭐를?|무엇을|얼마나)\\s*(?:알|기억).*',
  },
  zh: CHINESE,
  'zh-TW': CHINESE,
  'zh-HK': CHINESE,
};
