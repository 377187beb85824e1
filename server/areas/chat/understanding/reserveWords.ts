export const ASKING =
  /^(?:what|how|why|when|which|who|is|are|was|does|do i|did i|can i|may i|should|shall|wie|was|warum|wann|welche\p{L}*|ist|sind|darf|soll|kann ich|combien|quel\p{L}*|comment|pourquoi|quand|est-ce|puis-je|je peux|cuánt\p{L}*|qué|cómo|por qué|cuándo|puedo|debo|quant\p{L}*|cosa|come|perché|quando|posso|devo|có phải|tại sao|bao nhiêu|khi nào)(?!\p{L})|多少|几[个個]?卡|幾[個]?卡|什么|什麼|怎么|怎麼|[吗嗎呢]|ですか|ますか|いくつ|何(?!か)|(?:인가요|나요|까요|될까|돼\?|몇 ?칼로리|얼마)/iu;

/** What is to be done begins so, or ends so in the east. */
export const WISH =
  /^(?:make|change|set|add|remove|delete|take (?:it|that|this) out|put|move|mach\p{L}*|änder\p{L}*|stell\p{L}*|füg\p{L}*|lösch\p{L}*|entfern\p{L}*|mett\p{L}*|mets|change\p{L}*|ajoute\p{L}*|supprim\p{L}*|pon\p{L}*|cambi\p{L}*|añad\p{L}*|agreg\p{L}*|borra\p{L}*|quita\p{L}*|aggiung\p{L}*|togli\p{L}*|cancell\p{L}*|đổi|thêm|xóa|xoá)(?!\p{L})|して(?:くれ|もらえ|ください)|(?:改|换|換|加|删|刪).*[吗嗎]$|줄래|주세요|줄 수/iu;

export const RESERVE = new RegExp(
  `(?<!\\p{L})(?:${[
    "not|no|never|without|except\\p{L}*|unless|\\p{L}+n't|dont|doesnt|instead|rather|stop\\p{L}*|skip\\p{L}*|paus\\p{L}*|quit|forg[eo]t\\p{L}*|miss\\p{L}*|until|till?|ends?|if|when\\p{L}*|as needed|needed|prn|at most|max\\p{L}*|up to|or|but|than|too (?:much|many|little)|starting|from",
    'nicht\\p{L}*|nie|kein\\p{L}*|ohne|außer|ausser|statt|anstatt|sondern|bis|stopp?\\p{L}*|absetz\\p{L}*|abgesetzt|aufhör\\p{L}*|paus\\p{L}*|vergess\\p{L}*|wenn|falls|bei bedarf|bedarf|höchstens|maximal|oder|aber|ab|zu viele?',
    'pas|ne|jamais|sans|sauf|aucune?|plutôt|lieu|jusqu\\p{L}*|arrêt\\p{L}*|oubli\\p{L}*|si|besoin|maximum|au plus|ou|mais|plus de|trop',
    'no|nunca|sin|salvo|excepto|menos|ningun\\p{L}*|vez|lugar|hasta|dej[aoé]\\p{L}*|par[ao]r?|olvid\\p{L}*|si|cuando|necesari\\p{L}*|máximo|como mucho|o|pero|demasiad\\p{L}*',
    'non|mai|senza|tranne|eccetto|nessun\\p{L}*|invece|anziché|fino|smett\\p{L}*|ferm\\p{L}*|dimentic\\p{L}*|se|quando|bisogno|massimo|al più|ma|tropp\\p{L}*',
    'không|đừng|chưa|trừ|thay vì|đến|tới|ngừng|ngưng|dừng|quên|nếu|khi|tối đa|hoặc|nhưng|khỏi',
  ].join('|')})(?!\\p{L})` +
    '|[→⇒>]|ない|なし|ません|以外|除[いくき外]|じゃなく|ではなく|代わり|まで|やめ|止め|中止|忘れ|必要|とき|場合|最大|まで|だけど' +
    '|不|别|別|到|没|沒|冇|唔|无|無|除|而是|代替|直到|为止|為止|[停忘]|如果|需要|最多|或|但' +
    '|안 |않|없|말고|빼고|제외|아니|대신|까지|그만|중단|끊|잊|필요|최대|또는|하지만|때만|경우',
  'iu',
);

export const EXCEPTION =
  /(?<!\p{L})(?:except|apart from|but|außer|ausser|bis auf|aber|sauf|hormis|excepto|salvo|menos|pero|tranne|eccetto|ma|ngoại trừ|trừ|nhưng)(?!\p{L})|以外|だけど|除了|除咗|但是|빼고|제외|말고/iu;

/** What was not done, had or taken: "kein Wasser getrunken", "skipped my run". */
export const NOT =
  /(?<!\p{L})(?:no|not|nothing|didnt|havent|never|skipped|missed|\p{L}+n['’]t|nicht|nichts|nie|kein\p{L}*|ausgelassen|pas|rien|jamais|sauté|nada|nunca|non|niente|mai|saltato|(?:không|chưa)(?![\s.?]*$))(?!\p{L})|[没沒](?!了)|ていない|てない|でない|なかった|ません|サボ|(?<![가-힣])(?:안|못) |못 ?했|지 않/iu;
