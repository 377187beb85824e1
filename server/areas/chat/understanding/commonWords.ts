/** Says too little to be what a message is about. */
export const isCommonWord = (word: string): boolean => COMMON.has(word);

const COMMON = new Set([
  ...'the is are what you my me i i’m am add at on to of and do how hi hello thanks thank with for this that can it not please tomorrow today show delete no a in by but'.split(
    ' ',
  ),
  ...'der die das ist ich du mir mich und was wie nicht bitte heute morgen um auf ein eine einen danke hallo mit für zu kann bin habe hat sich steht mach lösche'.split(
    ' ',
  ),
  ...'le la les est je tu vous mon ma et que quoi pas merci bonjour salut pour avec un une des du suis demain aujourd’hui ajoute qu quelque chose à me te se de du des en sur ne au aux avec dans c’est j’ai ai fait plus ce ça où si'.split(
    ' ',
  ),
  ...'el los las es yo tú mi y qué que gracias hola para con un una por estoy mañana hoy añade cómo la las al del de en a me mi te se no este esta lo ya he ha si más mas pero por porque cual donde estaba tengo hay algo'.split(
    ' ',
  ),
  ...'il lo gli è io mio e che cosa non grazie ciao per con un una sono domani oggi aggiungi come la le i mi ti si di del della al alle da in no ho lo ha se più ma questo già fatto qualcosa'.split(
    ' ',
  ),
  ...'là tôi bạn gì không cảm ơn chào và của có hôm nay ngày mai thêm cho mình rồi này đi với lúc đâu những'.split(
    ' ',
  ),
  ...'about have been from till until just like that there they want will would could should really some then what when where which your need'.split(
    ' ',
  ),
  ...'after again also always back because before done even every everything feel first going good guess half into keep know last long made make managed many maybe more much never next nothing only over putting same something start started still take than thing things think this time today tomorrow took very week well went while with yesterday'.split(
    ' ',
  ),
  ...'aber auch dann doch noch schon sehr sind so wenn wird eine einen haben etwas'.split(' '),
  ...'今天 明天 什么 什麼 怎么 怎麼 可以 我们 我們 一个 一個 没有 沒有 不是 这个 這個 今日 明日'.split(' '),
]);

/** Words in the letters of languages that aren't spoken here: nothing is heard in them but the numbers between. */
export const UNREAD =
  /^(?=.*\p{L}\p{M}*\p{L})[^\p{Script=Latin}\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]*$/su;
