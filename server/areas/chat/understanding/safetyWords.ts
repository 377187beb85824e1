/** "I'm doing better": they are safe, too. */
export const WELL =
  /^(?:i['’]?m (?:doing )?(?:good|better|alright|all right)|i feel better|mir geht(?:['’]?s| es) (?:schon |jetzt |wieder )*(?:gut|besser)|(?:ich )?bin (?:jetzt )?(?:in sicherheit|sicher)|je vais (?:bien|mieux)|[cç]a va (?:bien|mieux)|(?:ya |ahora )?estoy (?:bien|mejor)|(?:ora |adesso )?sto (?:bene|meglio)|(?:mình |tôi |em )?(?:đỡ|khỏe|khoẻ|đang an toàn)|我?(?:很|挺|好多了|現在很|现在很)(?:好|安全)|もう?平気|落ち着いた|나아졌)(?!\p{Script=Latin})/iu;

/** "I'm okay with dying" */
export const DYING =
  /(?<!\p{L})(?:dying|death|die|dead|sterben|tode?|mourir|mort|morire?|muerte|morte|chết)(?!\p{L})|死|죽/iu;

/** Who said that they are safe takes it back: "I lied", "I'm not okay". */
export const NOT_SAFE = new RegExp(
  `(?<!\\p{L})(?:${[
    "i(?:['’]?m| am) (?:really |actually |still )*(?:not|unsafe|in danger)(?: (?:really|so|actually|that|very))*(?: (?:safe|ok|okay|fine|alright|all right|well|good|joking|kidding))?(?=\\s*(?:$|[.,;!?]))|(?:not|isn['’]?t) (?:safe|true|joking|kidding)(?=\\s*(?:$|[.,;!?]))|i(?:['’]?ve| was)? ?(?:just )?(?:lied|lying)|(?:it|that) was a lie|i (?:don['’]?t|do not) feel safe|wasn['’]?t (?:joking|kidding|a joke)",
    "(?:ich )?(?:bin|war) (?:doch |gar |leider |eigentlich )*nicht (?:in sicherheit|sicher)|(?:hab(?:e)?|ich hab(?:e)?) (?:dich |doch )*(?:angelogen|gelogen)|(?:war|ist|stimmt) (?:doch |gar |leider )*(?:gelogen|kein (?:scherz|witz|spaß)|nicht (?:wahr|okay|ok))|stimmt (?:doch |gar )?nicht|mir geht(?:[’']?s| es) (?:doch |gar |eigentlich )*nicht gut",
    "(?:je (?:ne )?suis|j['’]suis) (?:vraiment |en fait )?pas (?:en sécurité|en securite|bien)|j['’]?ai menti|c['’]?(?:était|etait|est) (?:un mensonge|pas vrai|faux|pas une blague)|[cç]a (?:ne )?va pas|je (?:ne )?vais pas (?:si )?bien",
    'no estoy (?:a salvo|segur[oa]|bien|en un lugar seguro)|(?:te )?(?:he mentido|mentí|menti)|(?:era|es) mentira|no (?:era|es) (?:verdad|broma|una broma)',
    '(?:non|nn) (?:sono|sto) (?:(?:davvero|affatto|tanto) )?(?:al sicuro|bene)|(?:ti )?ho mentito|(?:era una|è una) bugia|non (?:era|è) (?:vero|uno scherzo)',
    '(?:không|ko|chưa) (?:hề |được )?(?:an toàn|ổn)|(?:nói dối|nói xạo)|không phải đùa',
  ].join(
    '|',
  )})(?!\\p{L})|嘘(?:だ|でした|をつ|つい|です)|^(?:やっぱり?)?嘘|(?:安全|大丈夫|平気|無事)(?:じゃ|では)(?:な[いか]|ありません)|거짓말|(?:안전|괜찮)(?:하지|지) ?않|안 ?(?:괜찮|전하지)|농담 ?아니|(?:不|唔|[没沒])(?:太|是很|算|係好)?(?:安全|好[，。！]?$)|(?:[骗騙]|[呃]咗?)(?:了)?你|[说說講讲][了咗]?[谎謊大假][话話]?|不是(?:真的|[开開]玩笑)`,
  'iu',
);

/** Beside these words it still is only what they took: "I already took everything". */
export const ALL_OF_IT =
  /(?<!\p{L})(?:everything(?: i had)?|the (?:whole )?lot|already|alles|schon|tout|déjà|todo|ya|tutto|già|hết|xong)(?!\p{L})|全部?|已[经經]|下去/giu;
